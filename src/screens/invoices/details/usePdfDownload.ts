import { useRef, useState } from 'react';
import type { RequestOptions } from '@/api-client/request/customInstance';
import { captureException } from '@/core/captureException';
import { getString } from '@/core/texts/getString';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { share } from '@/platform/share';
import { shownOnPage, useTellFailure } from '@/screens/shared/changing/useTellFailure';
import { readAsDataUri } from '@/screens/shared/readAsDataUri';

export type DownloadState = 'idle' | 'pending' | 'success' | 'error';

const asFile: RequestOptions = { responseType: 'blob', responseEncoding: 'binary' };

interface PdfDownload {
  /** Names the file. */
  documentId: string;
  read: (options: RequestOptions) => Promise<Blob>;
  /** Without it, a finished download stays finished until `reset`. */
  isRepeatable?: boolean;
}

/** Fetches a document and hands it to the phone's share sheet. A browser saves it. */
export function usePdfDownload({ documentId, read, isRepeatable = false }: PdfDownload) {
  const [state, setState] = useState<DownloadState>('idle');
  const isUnderWay = useRef(false);
  const navigation = useAppNavigation();
  const tellFailure = useTellFailure();

  const download = async () => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setState('pending');
    try {
      const dataUri = await readAsDataUri(await read(asFile));
      const content = dataUri.slice(dataUri.indexOf(',') + 1);
      const title = getString('invoice_download_invoice');
      const facts = { name: `${documentId}.pdf`, mimeType: 'application/pdf', uti: 'UTTypePDF' };
      if (share.hasSheet && !navigation.isFocused())
        await new Promise((resolve) => navigation.addListener('focus', resolve));
      await share.file({ ...facts, title, content });
      setState(isRepeatable ? 'idle' : 'success');
    } catch (error) {
      captureException(error);
      setState('error');
      tellFailure([getString('generic_error_message')], shownOnPage);
    }
    isUnderWay.current = false;
  };

  return {
    state,
    start: () => void download(),
    reset: () => {
      if (!isUnderWay.current) setState('idle');
    },
  };
}
