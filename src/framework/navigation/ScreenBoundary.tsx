import type { ReactNode } from 'react';
import { Boundary } from '@/core/Boundary';
import { useResetAfterCrash } from '@/core/cache/useResetAfterCrash';
import { getString } from '@/core/texts/getString';
import { fetchMissingCode } from '@/core/useFetchedCode';
import { Button } from '@/design-system/components/Button';
import { Text } from '@/design-system/components/Text';
import { View } from '@/design-system/elements/View';
import { UIIcon } from '@/design-system/icons';
import { useKvadra } from '@/design-system/theme/KvadraProvider';

function Failure({ retry }: { retry: () => void }) {
  const { colors, spacing, radii } = useKvadra().theme;
  const resetReads = useResetAfterCrash();
  const tryAgain = () => {
    resetReads();
    retry();
    void fetchMissingCode();
  };
  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: spacing.M,
        padding: spacing['2XL'],
        backgroundColor: colors['bg-neutral-primary'],
      }}
    >
      <View
        aria-hidden
        style={{
          padding: spacing.L,
          borderRadius: radii.Max,
          backgroundColor: colors['bg-neutral-secondary'],
        }}
      >
        <UIIcon name="WarningCircleOutlineIcon" size="L" fill={colors['fg-interactive-primary']} />
      </View>
      <Text type="Title" size="XS" weight="Bold" alignment="center">
        {getString('generic_something_went_wrong')}
      </Text>
      <Button type="secondary" label={getString('generic_try_again')} onPress={tryAgain} />
    </View>
  );
}

/** Keeps a screen's failure to that screen: the others, the header and the tabs still work. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary renderFailure={(retry) => <Failure retry={retry} />}>{children}</Boundary>
);
