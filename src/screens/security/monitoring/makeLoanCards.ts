import type { Loan } from '@/api-client/services/debt-management/types';
import { formatKroner } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem } from '@/framework/content/types';

export const getCreditLimitText = ({ creditLimit }: Loan): string | undefined =>
  creditLimit === undefined
    ? undefined
    : `${getString('dosmar_overview_credit_limit')}${formatKroner(creditLimit / 100)}`;

export const mapDebtToDebtCard = (openLoan: (loan: Loan) => void, loans: Loan[] = []): StackItem[] =>
  loans.map((loan, index) =>
    makeScreenStack(
      [
        {
          onPress: () => openLoan(loan),
          blocks: [
            {
              type: 'titleTagline',
              key: `loan_${index}_title`,
              props: { title: loan.creditorName, tagline: getCreditLimitText(loan), isInteractive: true },
            },
          ],
        },
      ],
      `loan_${index}`,
    ),
  );
