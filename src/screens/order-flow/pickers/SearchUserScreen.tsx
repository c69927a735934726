import { format } from 'date-fns';
import { useState } from 'react';
import { getCustomerByNameAndBirthdateAndPostalCode } from '@/api-client';
import { getCurrentDate, isDatePassed } from '@/core/dates';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { makeButton, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, PropsOf } from '@/framework/content/types';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useSend } from '@/screens/shared/changing/useSend';
import { failureOf } from '@/screens/shared/reading/failureOf';

const takeName = (typed: string) => typed.replace(/[^a-zæøå ]/gi, '');

/** Looks up somebody in the customer register, so that they can get a subscription. */
export function SearchUserScreen({ params, navigation }: ScreenProps<'SearchUserScreen'>) {
  const preferences = usePreferencesService();
  const [firstName, setFirstName] = useState('');
  const [lastName, setLastName] = useState('');
  const [birthDate, setBirthDate] = useState<Date>();
  const [postalCode, setPostalCode] = useState('');
  const { isBusy, run } = useSend('search for a user', []);
  const [outcome, setOutcome] = useState<'found' | Pick<FeedbackScreenParams, 'title' | 'description'>>();

  useMoveOn(outcome !== undefined, () => {
    setOutcome(undefined);
    if (outcome === 'found') navigation.popTo('UserSelectionScreen', params);
    // The form stays beneath, with what was typed.
    else navigation.navigate('FeedbackScreen', { ...outcome, status: 'critical', nextScreen: 'popThis' });
  });

  // A phone's keyboard puts a blank after the name that it suggests.
  const name = { firstName: firstName.trim(), lastName: lastName.trim() };
  const isValid =
    name.firstName && name.lastName && birthDate && isDatePassed(birthDate) && postalCode.length === 4;
  const person = isValid && { ...name, postalCode, birthDate: format(birthDate, 'dd.MM.yyyy') };

  const search = () =>
    person &&
    run({
      send: () => getCustomerByNameAndBirthdateAndPostalCode(person),
      onSuccess: (found) => {
        const userId = found && (found.userId || found.customerIds.userId);
        if (!userId) {
          setOutcome({
            title: getString('search_user_empty_title'),
            description: getString('search_user_empty_description'),
          });
          return;
        }
        preferences.modify('addedUsersForSubscriptionSelection', (ids) =>
          ids.includes(userId) ? ids : [...ids, userId],
        );
        setOutcome('found');
      },
      onFailure: ({ error, title, description, reason }) =>
        setOutcome({ title: (reason === 'refused' && failureOf(error).httpMessage) || title, description }),
    });

  const field = (key: string, props: PropsOf<'textField'>): ContentItem => ({
    type: 'textField',
    key,
    props: { size: 'S', keyboardType: 'default', disabled: isBusy, ...props },
  });
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          data: [
            makeText('search_user_info', getString('search_user_description')),
            field('form_first_name', {
              label: getString('form_field_first_name_label'),
              placeholder: getString('form_field_first_name_placeholder'),
              value: firstName,
              onChangeText: (typed) => setFirstName(takeName(typed)),
              autoComplete: 'given-name',
            }),
            field('form_last_name', {
              label: getString('form_field_last_name_label'),
              placeholder: getString('form_field_last_name_placeholder'),
              value: lastName,
              onChangeText: (typed) => setLastName(takeName(typed)),
              autoComplete: 'family-name',
            }),
            {
              type: 'datePicker',
              key: 'form_birth_date',
              props: {
                label: getString('form_field_birth_date_label'),
                size: 'S',
                date: birthDate,
                maxDate: getCurrentDate(),
                onChangeDate: (date) => date && setBirthDate(date),
              },
            },
            field('form_postal_code', {
              label: getString('form_field_postal_code_label'),
              placeholder: getString('form_field_postal_code_placeholder'),
              value: postalCode,
              length: 4,
              onChangeText: (typed) => setPostalCode(typed.replace(/\D/g, '').slice(0, 4)),
              autoComplete: 'postal-code',
              keyboardType: 'number-pad',
            }),
          ],
        },
      ])}
      stickyFooter={makeButton('footer_save', {
        label: getString('generic_save'),
        disabled: isBusy || !person,
        onPress: search,
      })}
    />
  );
}
