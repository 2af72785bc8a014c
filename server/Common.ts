import { fromText, loadFile, saveFile, toText } from './files.ts';

/** What belongs to nobody alone. It is saved and undone together with the players. */
export class Common {
  state: Record<string, object>;
  private saved: string;

  constructor(private readonly file: string) {
    this.saved = loadFile(file) ?? '{}';
    this.state = fromText(this.saved);
  }

  save(): void {
    const text = toText(this.state);
    if (text === this.saved) return;
    saveFile(this.file, text);
    this.saved = text;
  }

  undo(): void {
    this.state = fromText(this.saved);
  }
}
