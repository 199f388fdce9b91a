import type { AppPage } from '../../e2e/harness/AppPage';

/** The ways out of a screen, and out of the app. */
const exits = /^(Quay lại|Đóng.*|Close|Hướng dẫn|Thoát|Hủy|Huỷ|Không|Đăng nhập|Tìm kiếm)$/;
/** More buttons of one look are the rows of a list: its first stands for them all. */
const ALIKE = 3;

export interface FoundButton {
  /** Its place among all that can be pressed now. */
  index: number;
  name: string;
}

const pressable = ['button', 'tab', 'checkbox', 'radio', 'switch', 'menuitem']
  .map((role) => `[role=${role}]:visible:not(:disabled, [aria-disabled=true])`)
  .join();

const locate = ({ page }: AppPage) => page.locator(pressable);

/** The buttons worth a press that a finger can reach. */
export async function findButtons(app: AppPage): Promise<FoundButton[]> {
  const all = await locate(app).evaluateAll((elements) =>
    elements.map((element, index) => {
      element.scrollIntoView({ block: 'center', inline: 'nearest' });
      const { left, top, width, height } = element.getBoundingClientRect();
      return {
        index,
        name: element.getAttribute('aria-label') ?? element.textContent ?? '',
        look: `${element.className} ${width} ${height}`,
        isCovered: !element.contains(document.elementFromPoint(left + width / 2, top + height / 2)),
      };
    }),
  );
  return all
    .filter(({ index, look, isCovered }) => {
      const alike = all.filter((other) => other.look === look);
      return !isCovered && (alike.length <= ALIKE || alike[0]?.index === index);
    })
    .map(({ index, name }) => ({
      index,
      name: name
        .replace(/[\p{Private_Use}\s]+/gu, ' ')
        .trim()
        .slice(0, 40),
    }))
    .filter(
      ({ name }, place, found) =>
        !exits.test(name) && found.findIndex((other) => other.name === name) === place,
    );
}

/** Gives false when something has come up that covers the button, or has taken it away. */
export const press = (app: AppPage, { index }: FoundButton) =>
  locate(app)
    .nth(index)
    .tap({ timeout: 1000 })
    .then(
      () => true,
      () => false,
    );
