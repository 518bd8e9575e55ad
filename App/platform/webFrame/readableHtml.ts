/** Keeps browsers that darken all pages from showing this one black in the middle of the light app. */
export const ONLY_LIGHT = '<meta name="color-scheme" content="only light">';

const START =
  `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">${ONLY_LIGHT}` +
  '<style>body{margin:16px;color:#333;font:16px/1.5 system-ui,sans-serif;overflow-wrap:break-word}a{color:#8552f2}img{max-width:100%;height:auto}</style>';

/** Texts from the back end are often bare pieces of HTML; their own styles come later and win. */
export const readableHtml = (html: string): string => START + html;
