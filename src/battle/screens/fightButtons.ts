/** The button for the playback speed. */
export const speedButton = (x: number, y: number) =>
  ({
    type: 'Button',
    var: 'btnTimes',
    props: { x, y, skin: 'battle/btn_addTimes.png' },
    child: [{ type: 'Clip', var: 'clipTimes', props: { x: 16, y: 20, skin: 'battle/clip_addTimes.png' } }],
  }) as const;
