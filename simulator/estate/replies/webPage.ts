/** A plain page of the web. */
export const webPage = (title: string, body: string): string => `<!doctype html>
<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body{font:16px/1.7 sans-serif;color:#333;margin:20px}h1{font-size:20px}a{color:#20bf7a}</style>
<h1>${title}</h1>${body}`;
