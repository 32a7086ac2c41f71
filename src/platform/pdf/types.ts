export type PdfViewProps = {
  base64: string;
  /** The document's spoken name. */
  label: string;
  /** The text is no readable PDF. */
  onError: () => void;
};
