/** Target types whose progress is not shown as a plain count. */
enum Goal {
  GATE = 2,
  LEVEL = 23,
  DRAGON_QUALITY = 32,
}

/** Progress text of an unfinished growth quest. */
export function growthProgress(
  { targetType, targetValue }: { targetType: number; targetValue: number },
  progress: number,
  level: number,
): string {
  if (targetType === Goal.GATE) return '(未完成)';
  if (targetType === Goal.LEVEL) return `(${level}级/${targetValue}级)`;
  if (targetType === Goal.DRAGON_QUALITY) return '(0/1)';
  return `(${progress}/${targetValue})`;
}
