/*
 * Puts a page's content into a complete HTML document with one shared style sheet, so a page
 * passes only its title and its body. The title appears twice, in the browser's title and as the
 * heading. The `html` tag escapes plain strings and leaves alone what another `html` template
 * made; content must therefore come from that tag, or its markup would show as text.
 */
import {html} from 'hono/html';

/**
 * Hono's tag gives either escaped markup or a promise of it, so a page may hold content that is
 * still being made.
 */
type Html = ReturnType<typeof html>;

/** The frame of every page that the sandbox serves. */
export const page = (title: string, content: Html) =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          body {
            margin: 0;
            background: #fff;
            color: #111;
            font:
              16px/1.5 system-ui,
              sans-serif;
          }
          main {
            max-width: 560px;
            margin: auto;
            padding: 24px;
          }
          h1 {
            font-size: 24px;
            line-height: 1.2;
          }
          label,
          input,
          button {
            display: block;
            box-sizing: border-box;
            width: 100%;
            font: inherit;
          }
          input {
            margin: 4px 0 16px;
            padding: 12px;
            border: 1px solid #888;
            border-radius: 8px;
          }
          button {
            margin: 12px 0;
            padding: 12px;
            border: 0;
            border-radius: 24px;
            background: #ffcb05;
            font-weight: 600;
          }
          button.plain {
            background: #eee;
          }
          td,
          th {
            padding: 4px 16px 4px 0;
            text-align: left;
          }
          [role='alert'] {
            color: #db0316;
          }
        </style>
      </head>
      <body>
        <main>
          <h1>${title}</h1>
          ${content}
        </main>
      </body>
    </html>`;
