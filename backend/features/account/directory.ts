import { createHash, randomUUID } from 'node:crypto';

import { Reply } from '../../replies';
import type { World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import { refusalPage, signedOutPage, signInPage } from './pages';

interface AuthorisationRequest {
  client_id: string;
  redirect_uri: string;
  response_type: string;
  code_challenge: string;
  code_challenge_method: string;
  state: string;
}

interface SignInForm extends AuthorisationRequest {
  answer: 'allow' | 'deny';
  email: string;
  password: string;
}

interface CodeExchange {
  client_id: string;
  redirect_uri: string;
  grant_type: string;
  code: string;
  code_verifier: string;
}

const CLIENT_ID = 'talvenoria-employee';
const challengeOf = (verifier: string) => createHash('sha256').update(verifier).digest('base64url');

function redirect(address: string, fields: Record<string, string>) {
  const target = new URL(address);
  for (const [name, value] of Object.entries(fields)) target.searchParams.set(name, value);
  return new Reply('', { Location: target.href }, 302);
}

/**
 * The company directory: an OpenID provider with the authorisation-code flow and PKCE, where everyone
 * signs in with their e-mail address and the same password as in the app.
 */
export function createDirectory(world: World) {
  const grants = new Map<string, { employee: Employee; request: AuthorisationRequest }>();
  const accounts = new Map<string, Employee>();

  /** The app itself, or a page on the machine that this server runs on. */
  function isRegistered(address = '') {
    if (!URL.canParse(address)) return false;
    const { protocol, hostname } = new URL(address);
    const thisMachine = ['localhost', '127.0.0.1', new URL(world.url).hostname];
    return protocol === 'talvenoria:' || (/^https?:$/.test(protocol) && thisMachine.includes(hostname));
  }

  function faultOf(request: AuthorisationRequest) {
    if (request.client_id !== CLIENT_ID) return 'Ứng dụng không có trong danh bạ.';
    if (!isRegistered(request.redirect_uri)) return 'Địa chỉ quay về chưa được đăng ký.';
    if (request.response_type !== 'code') return 'Danh bạ chỉ cấp mã (response_type=code).';
    if (request.code_challenge_method !== 'S256' || !request.code_challenge) return 'Thiếu PKCE (S256).';
    return undefined;
  }

  return {
    /** Whom a directory token belongs to. */
    employeeOf: (token: string) => accounts.get(token),

    answers: {
      'GET /directory/:tenant/v2.0/.well-known/openid-configuration': ({ tenant }: { tenant: string }) => {
        const base = `${world.url}/directory/${tenant}`;
        return {
          issuer: `${base}/v2.0`,
          authorization_endpoint: `${base}/authorize`,
          token_endpoint: `${base}/token`,
          end_session_endpoint: `${base}/logout`,
        };
      },

      'GET /directory/:tenant/authorize': (request: AuthorisationRequest) => {
        const fault = faultOf(request);
        return fault ? refusalPage(fault) : signInPage(Object.values(world.people));
      },

      'POST /directory/:tenant/authorize': (form: SignInForm) => {
        const fault = faultOf(form);
        if (fault) return refusalPage(fault);
        const { answer, email, password, redirect_uri, state } = form;
        if (answer === 'deny') return redirect(redirect_uri, { error: 'access_denied', state });
        const employee = world.findEmployee(email.trim());
        if (!employee || !world.sessions.hasPassword(employee, password)) {
          return signInPage(Object.values(world.people), 'Email hoặc mật khẩu không đúng.');
        }
        const code = randomUUID();
        grants.set(code, { employee, request: form });
        return redirect(redirect_uri, { code, state });
      },

      'POST /directory/:tenant/token': (exchange: CodeExchange) => {
        const grant = grants.get(exchange.code);
        grants.delete(exchange.code);
        const isGenuine =
          exchange.grant_type === 'authorization_code' &&
          grant?.request.client_id === exchange.client_id &&
          grant.request.redirect_uri === exchange.redirect_uri &&
          grant.request.code_challenge === challengeOf(exchange.code_verifier ?? '');
        if (!isGenuine) {
          const body = JSON.stringify({ error: 'invalid_grant', error_description: 'The code is not valid' });
          return new Reply(body, { 'Content-Type': 'application/json' }, 400);
        }
        const access_token = randomUUID();
        accounts.set(access_token, grant.employee);
        return { token_type: 'Bearer', expires_in: 3600, access_token };
      },

      'GET /directory/:tenant/logout': (request: { post_logout_redirect_uri?: string; state?: string }) => {
        const { post_logout_redirect_uri: target, state } = request;
        return target && isRegistered(target) ? redirect(target, state ? { state } : {}) : signedOutPage();
      },
    },
  };
}
