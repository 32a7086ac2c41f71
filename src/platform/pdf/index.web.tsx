import {useEffect, useEffectEvent, useRef} from 'react';
import type {PdfViewProps} from './types';

/** Readers accept the mark of a PDF anywhere in its first kilobyte. */
const HEAD = 1024;

/** Browsers on phones have no viewer of their own. */
export const canShowPdf = () => navigator.pdfViewerEnabled !== false;

function blobOf(base64: string) {
  try {
    const file = atob(base64);
    if (!file.slice(0, HEAD).includes('%PDF-')) return undefined;
    return new Blob([Uint8Array.from(file, character => character.charCodeAt(0))], {type: 'application/pdf'});
  } catch {
    return undefined;
  }
}

export function PdfView({base64, label, onError}: PdfViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const fail = useEffectEvent(onError);

  useEffect(() => {
    const blob = blobOf(base64);
    if (!blob) return fail();
    const address = URL.createObjectURL(blob);
    frame.current?.setAttribute('src', `${address}#toolbar=0&view=FitH`);
    return () => URL.revokeObjectURL(address);
  }, [base64]);

  return <iframe ref={frame} title={label} style={{flex: 1, width: '100%', border: 0}} />;
}
