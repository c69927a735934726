import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { KvadraProvider } from '../theme/KvadraProvider';
import { CanvasListItem } from './CanvasListItem';
import { ListDescriptionInfoDetailsRight } from './ListDescriptionInfoDetailsRight';
import { ListStrongTextLeftRight } from './ListStrongTextLeftRight';
import { ListTextLeftRight } from './ListTextLeftRight';

const [label, value] = ['E-postadresse', 'kari.nordmann-hansen@eksempelbedriften.no'];

const rows = {
  CanvasListItem: () => <CanvasListItem textLeft={label} textRight={value} />,
  ListTextLeftRight: () => <ListTextLeftRight textLeft={label} textRight={value} />,
  ListStrongTextLeftRight: () => <ListStrongTextLeftRight textLeft={label} textRight={value} />,
  ListDescriptionInfoDetailsRight: () => (
    <ListDescriptionInfoDetailsRight description={label} info="" details={value} />
  ),
};

test.each(Object.entries(rows))('%s lets phones move a long value below its label', async (_, Row) => {
  await render(
    <KvadraProvider>
      <Row />
    </KvadraProvider>,
  );
  const valueBox = screen.getByText(value).parent;
  const [labelBox] = valueBox?.parent?.children ?? [];
  // If a row's only flexible box may grow and shrink, phones ignore its `flexBasis`, and so never wrap the row.
  expect(typeof labelBox === 'object' && StyleSheet.flatten(labelBox.props.style)).toEqual(
    expect.not.objectContaining({ flexShrink: expect.anything() }),
  );
  // Phones also stretch what grows within a wrapped box over the next row.
  expect(StyleSheet.flatten(valueBox?.props.style)).toMatchObject({ maxWidth: '100%' });
});
