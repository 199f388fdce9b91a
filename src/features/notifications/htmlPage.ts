/** A whole page around a notification's text, as wide as the phone. */
export const htmlPage = (html: string) => `<html xmlns="http://www.w3.org/1999/xhtml">
<head><meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1" /></head>
<body><style>body { font-family: sans-serif } img { display: block; max-width: 100%; height: auto }</style>${html}</body>
</html>`;
