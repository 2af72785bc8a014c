/** Fonts go by setting names; each stands for a list of families that ends in a generic one. */
export type FontName = 'chat' | 'title' | 'tips' | 'log' | 'digits';

/** Gives a setting name its families and, where one is shipped, its file. */
export declare function defineFont(name: string, families: string, file?: string): Promise<void>;

export interface TextSize {
  width: number;
  height: number;
}

/** The size of plain text, the same at every call; nothing is shown. */
export declare function measureText(text: string, font?: string, fontSize?: number, bold?: boolean): TextSize;
/** Replaces the measurer in tests; none restores the real one. */
export declare function useMeasurer(
  measure?: (text: string, font: string, fontSize: number, bold: boolean) => TextSize,
): void;
