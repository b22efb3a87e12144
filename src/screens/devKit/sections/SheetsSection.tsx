import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {CustomTextInput} from '@/components/CustomTextInput';
import {useCustomModal, usePopUpAlert} from '@/components/feedback';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {Opener, Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';
import {wp} from '@/utils/sizing';

const ROWS = Array.from({length: 30}, (_, index) => `Row ${index + 1}`);

export function SheetsSection() {
  return (
    <>
      <SheetPiece />
      <CustomSheetPiece />
    </>
  );
}

function SheetPiece() {
  const [isOpen, setOpen] = useState(false);
  const [rows, setRows] = useState(2);
  const [closedBy, setClosedBy] = useState('');
  const {openModal} = useCustomModal();
  const {openAlert, closeAlert} = usePopUpAlert();
  const {values, controls} = useControls({
    isDismissible: true,
    hasAction: false,
    handle: oneOf('above', 'over', 'none'),
    title: 'Filters',
    subtitle: '',
  });
  const {hasAction, ...look} = values;
  return (
    <Piece name="Sheet" controls={controls}>
      <ButtonV2 size="medium" onPress={() => setOpen(true)}>
        Open the sheet
      </ButtonV2>
      <CustomText type="P3" textAlign="center" color={colors.secondary.text}>
        {closedBy && `Closed by ${closedBy}`}
      </CustomText>
      <Sheet
        {...look}
        action={hasAction ? {label: 'Reset', onPress: () => setRows(2)} : undefined}
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        onClosed={setClosedBy}>
        <SheetBody>
          <CustomTextInput placeholder="A text field" accessibilityLabel="A text field" />
          {ROWS.slice(0, rows).map(row => (
            <CustomText key={row}>{row}</CustomText>
          ))}
          <ButtonV2
            size="small"
            variant="secondary"
            onPress={() => setRows(rows < ROWS.length ? rows + 7 : 2)}>
            {rows < ROWS.length ? 'More' : 'Fewer'}
          </ButtonV2>
          <ButtonV2
            size="small"
            variant="secondary"
            onPress={() =>
              openModal({title: 'Above', children: <CustomText>Another sheet</CustomText>})
            }>
            Sheet above
          </ButtonV2>
          <ButtonV2
            size="small"
            variant="secondary"
            onPress={() =>
              openAlert({title: 'Above', buttons: [{label: 'OK', onPress: closeAlert}]})
            }>
            Alert above
          </ButtonV2>
          <ButtonV2 size="small" onPress={() => setOpen(false)}>
            Close
          </ButtonV2>
        </SheetBody>
      </Sheet>
    </Piece>
  );
}

function CustomSheetPiece() {
  const {openModal, closeModal} = useCustomModal();
  const {values, controls} = useControls({
    nonDismissible: false,
    hideHandle: false,
    fullFlow: false,
    variant: oneOf('default', 'deepPurple', 'prime', 'pearls'),
    title: 'Sort by',
  });
  const color = values.variant === 'default' ? colors.TextSelected : colors.white;
  return (
    <Opener
      name="useCustomModal"
      controls={controls}
      opens={{
        'Open with content': () =>
          openModal({
            ...values,
            primaryButton: {label: 'Apply', onPress: closeModal},
            children: <CustomText color={color}>Whatever a screen wants to show</CustomText>,
          }),
        'Open with a list': () =>
          openModal({
            ...values,
            flatListProps: {
              data: ROWS,
              keyExtractor: String,
              renderItem: ({item}) => (
                <CustomText color={color} style={{padding: wp(16)}}>
                  {item}
                </CustomText>
              ),
            },
          }),
      }}
    />
  );
}
