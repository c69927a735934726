import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { LayoutScreen } from '@/framework/layouts/LayoutScreen';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';

/** An insurance certificate, as the insurer wrote it. */
export function ProofOfInsuranceScreen({
  params: { html },
}: Pick<ScreenProps<'ProofOfInsuranceScreen'>, 'params'>) {
  const openLink = useLinkOpener();
  return (
    <LayoutScreen
      layout="default"
      content={makeScreenContent([
        {
          type: 'blank',
          data: [
            { type: 'htmlText', key: 'html_text', props: { html, linkOpener: (link) => openLink(link) } },
          ],
        },
      ])}
    />
  );
}
