const escape = (text: string) => text.replace(/[<>&"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** A plain picture with a text on it, in a colour that belongs to the text. */
export function drawPicture(text: string) {
  const hue = [...text].reduce((sum, character) => sum + character.charCodeAt(0) * 7, 0) % 360;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 600 600">
  <rect width="600" height="600" fill="hsl(${hue} 45% 88%)"/>
  <circle cx="300" cy="250" r="110" fill="hsl(${hue} 45% 70%)"/>
  <text x="300" y="450" font-family="sans-serif" font-size="44" text-anchor="middle" fill="hsl(${hue} 45% 25%)">${escape(text)}</text>
</svg>`;
}
