/*
 * Saves a PDF on the device and tracks the attempt as one state, from which the three flags are
 * derived, so no two of them are true together. Permission comes first, then the document, then
 * the writing.
 */
import {useState} from 'react';
import {showAlert} from '@/platform/alert';
import {saveDownload} from '@/platform/files';
import {permissions} from '@/platform/permissions';
import {contentOf, type DocumentReply} from './billingDocument';

const RATIONALE = {
  title: 'Storage Permission Required',
  message: 'App needs access to your storage to download files.',
  buttonNeutral: 'Ask Me Later',
  buttonNegative: 'Cancel',
  buttonPositive: 'OK',
};

async function mayWrite() {
  const answer = await permissions.ask('storage', RATIONALE);
  // Only a blocked permission brings up the way to the settings; any answer but "granted" ends the
  // download.
  if (answer === 'blocked') {
    showAlert(
      'Manage Storage Permission Required',
      'To download files, please enable storage permissions in settings.',
      [
        {text: 'Cancel', style: 'cancel'},
        {text: 'Open Settings', onPress: permissions.openSettings},
      ],
    );
  }
  return answer === 'granted';
}

/** Saves a document among the user's downloads. `downloadFile` waits for the document, and never writes an empty one. */
export function useDownload() {
  const [state, setState] = useState<'idle' | 'loading' | 'complete' | 'failed'>('idle');

  async function downloadFile(name: string, fetchDocument: () => DocumentReply | Promise<DocumentReply>) {
    try {
      // A refusal leaves the state as it was, and the document is not requested.
      if (!(await mayWrite())) return;
      setState('loading');
      const base64 = contentOf(await fetchDocument());
      if (base64) await saveDownload({name: `${name}.pdf`, base64, mimeType: 'application/pdf'});
      setState(base64 ? 'complete' : 'failed');
    } catch {
      // Errors from the permission, the fetch or the saving all end here, so callers see a flag
      // and not a rejection.
      setState('failed');
    }
  }

  return {downloadFile, isLoading: state === 'loading', error: state === 'failed', isComplete: state === 'complete'};
}
