import { failureKinds, type Failure, type Failures } from './server/createFailures';

/** A page to make calls fail by hand, while the app runs beside it. */
export function controlPage(url: string, calls: readonly { name: string }[], failures: Failures) {
  const names = ['*', ...new Set(calls.map(({ name }) => name).reverse())];
  const options = (values: Iterable<readonly [string, string]>) =>
    [...values].map(([value, text]) => `<option value="${escape(value)}">${escape(text)}</option>`).join('');
  const failing = failures
    .list()
    .map(({ call, failure }) => `<li>${escape(call)}: ${escape(JSON.stringify(failure))}</li>`);
  return `<!doctype html>
<title>Local back end</title>
<link rel="icon" href="data:,">
<style>body { font: 16px sans-serif; max-width: 40em; margin: 2em auto } select, button { font: inherit; margin: 0 0 1em }</style>
<h1>Make a call fail</h1>
<form>
  <select name="call">${options(names.map((name) => [name, name === '*' ? 'Every call' : name]))}</select><br>
  <select name="kind">${options(Object.entries(failureKinds).map(([kind, text]) => [kind, `${kind}: ${text}`]))}</select><br>
  <select name="times"><option value="">until mended</option><option value="1">once</option></select><br>
  <button name="do" value="fail">Fail</button> <button name="do" value="mend">Mend everything</button>
</form>
<ul>${failing.join('')}</ul>
<p>From a terminal: <code>curl ${url}/control --json '{"call": "StoreListQuery", "kind": "500", "times": 1}'</code>; an empty record <code>{}</code> mends everything.</p>
<script>
  document.forms[0].onsubmit = async (event) => {
    event.preventDefault();
    const order = event.submitter.value === 'mend' ? {} : Object.fromEntries(new FormData(event.target));
    await fetch('/control', { method: 'POST', body: JSON.stringify(order) });
    location.reload();
  };
</script>`;
}

export function obeyControl(failures: Failures, order: Record<string, unknown>) {
  const { call, kind, times } = order;
  if (!call) failures.mend();
  else {
    const wanted = Object.keys(failureKinds).find((name) => name === String(kind));
    if (!wanted) return { error: `kind is one of ${Object.keys(failureKinds).join(', ')}` };
    const status = Number(wanted);
    failures.plan(String(call), (status || wanted) as Failure, Number(times) || undefined);
  }
  return { failing: failures.list() };
}

const escape = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);
