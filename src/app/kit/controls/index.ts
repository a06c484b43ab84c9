export type PickerField = HTMLSelectElement | HTMLInputElement;

const soon = (): never => {
  throw new Error('The interface kit is still being built.');
};

/** Pickers, questions and field errors, the same on every screen and device. */
export const TavoControls: {
  /** Brings every list, date and time field of the page up to date; runs by itself on changes. */
  enhance(): void;
  open(field: PickerField): void;
  close(): void;
  /** Asks a question (in Dutch, with an English twin). Answers false unless "Doorgaan" is pressed. */
  confirm(message: string): Promise<boolean>;
  /** `context`: whatever must stay the same for an open sheet to stay valid. */
  configure(options: { context?: () => readonly unknown[] }): void;
  dateText(day: string): string;
  revealField(force?: boolean): void;
  start(): void;
} = {
  enhance: soon,
  open: soon,
  close: soon,
  confirm: soon,
  configure: soon,
  dateText: soon,
  revealField: soon,
  start: soon,
};
