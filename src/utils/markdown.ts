/** A typed text for the middle of a Markdown text, where it then reads as it was typed: "2*500mg, 1*500mg". */
export const escapeMarkdown = (text: string): string =>
  text
    .trim()
    .replace(/[\\`*_{}[\]<>()#+\-.!|~&=]/g, '\\$&')
    // An empty line would end the emphasis around it, and an indented one show as code.
    .replace(/\n\s*\n/g, '\n\u00a0\n')
    .replace(/\n[ \t]+/g, '\n');

/** For Markdown in which somebody has typed: its headings, lists and bold words stay, amounts such as "5~10 ml" too. */
export const keepAmounts = (markdown: string): string =>
  markdown.replace(/(?<=\w)\*(?=\w)|(?<!~)~(?!~)/g, '\\$&');
