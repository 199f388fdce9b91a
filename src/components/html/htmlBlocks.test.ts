import type { HtmlBlock } from './htmlBlocks';
import { htmlBlocks } from './htmlBlocks';

const lines = (html: string) =>
  htmlBlocks(html).map((block: HtmlBlock) =>
    'uri' in block
      ? `[${block.uri}]`
      : `${block.bullet ? `${block.bullet} ` : ''}${block.runs.map(({ text }) => text).join('')}`,
  );

it.each<[string, string, string[]]>([
  [
    'paragraphs',
    '<p>Xin  chào,</p>\n<p>&nbsp;</p><div>Ca sáng&nbsp;7h</div>',
    ['Xin chào,', 'Ca sáng\u00a07h'],
  ],
  ['breaks', '<p><br>Một<br/> Hai</p>', ['Một\nHai']],
  [
    'lists',
    '<ol><li><p>Cân</p><p>Đo</p></li><li>Đếm<ul><li>Kệ A</li></ul></li></ol>',
    ['1. Cân', 'Đo', '2. Đếm', '• Kệ A'],
  ],
  ['pictures', '<p>Trước<img src="https://a.vn/1.png">Sau</p>', ['Trước', '[https://a.vn/1.png]', 'Sau']],
  ['tables', '<table><tr><td>Mã</td><td>Tên</td></tr></table>', ['Mã Tên']],
  ['plain text', 'Không có thẻ', ['Không có thẻ']],
])('reads %s', (_, html, expected) => expect(lines(html)).toEqual(expected));

it('keeps the look of words, and where links lead', () => {
  expect(htmlBlocks('<h2>Nghỉ <i>phép</i></h2><a href="https://a.vn">Xem</a>')).toEqual([
    {
      heading: 2,
      depth: 0,
      runs: [
        { text: 'Nghỉ ', isBold: true },
        { text: 'phép', isBold: true, isItalic: true },
      ],
    },
    { depth: 0, runs: [{ text: 'Xem', link: 'https://a.vn' }] },
  ]);
});

it('leaves out what could run, and links that are not of the web', () => {
  const html = `<script>alert(1)</script><style>p{}</style><iframe src="https://a.vn">x</iframe>
    <img src="javascript:alert(1)"><img src="file:///etc/passwd"><svg><text>x</text></svg>
    <a href="javascript:alert(1)" onclick="alert(1)">Bấm</a>`;
  expect(htmlBlocks(html)).toEqual([{ depth: 0, runs: [{ text: 'Bấm' }] }]);
});

it('reads a text however deep it is nested', () => {
  const deep = 20_000;
  expect(lines(`${'<div><b>'.repeat(deep)}Ca sáng${'</b></div>'.repeat(deep)}`)).toEqual(['Ca sáng']);
});
