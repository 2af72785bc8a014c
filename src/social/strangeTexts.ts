/**
 * Names and messages that could break a layout or inject markup. Every place that shows players' text is tested with
 * them.
 */
export const strangeTexts: Record<string, string> = {
  markup: '<font color="red" href="7,0">点我</font><br><img src=x onerror=alert(1)>',
  'an end of our own markup': "'></font><font style='font:90px x' href='7,0'>",
  entities: '&lt;b&gt;&amp;#39;',
  'one sign': '龙',
  'forty signs': '龙'.repeat(40),
  'no spaces at all': 'W'.repeat(40),
  'families of emoji': '👨‍👩‍👧‍👦'.repeat(12),
  'a turned direction': '\u202e\u2067龙就是我',
  'Arabic letters': 'تنين صغير',
  'line breaks': '一\n\r\n二\u2028三',
  'the tables’ line break': '一\\n二',
  'towers of accents': `e${'\u0301'.repeat(60)}x`,
  'a template': '%s{0}$&$1',
  'a name of the language': '__proto__',
};
