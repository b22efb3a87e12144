import {useNavigation} from '@react-navigation/native';
import {useLayoutEffect, useRef, useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {ChoiceRow} from '@/components/ChoiceRow';
import {CustomText} from '@/components/CustomText';
import {NothingHere} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useSend} from '@/hooks/useSend';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import {countOf} from '@/i18n/timeUnits';
import type {BoatAddon, BoatPricing} from '@/records/boat';
import {BoatDetails} from '@/screens/boats/bookings/BoatDetails';
import {formatBookingInfo} from '@/screens/boats/bookings/formatBookingInfo';
import {recordFlowStep} from '@/store/app/recordFlowStep';
import {getBoatsVerify} from '@/store/boats/boatRequests';
import {
  type SelectedBoat,
  type SelectedPackage,
  selectBoatsState,
  setAddons,
} from '@/store/boats/boatsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {bodyOf, type SelectedAddon, setHours, stepAddon, toggleAddon, totalOf} from './addonChoice';
import {AddonRow} from './AddonRow';

/** What can be added to the trip that was priced. */
export default function BoatsAddonsScreen() {
  const text = useText();
  const navigation = useNavigation();
  const {selectedBoat: boat, selectedPackage: trip} = useAppSelector(selectBoatsState);
  return boat?.pricing && trip ? (
    <Addons boat={boat} trip={trip} pricing={boat.pricing} />
  ) : (
    <Page title={text('boat_addons', 'Add-ons')}>
      <NothingHere
        icon="calendar-line"
        title={text('boat_no_trip', 'Choose a boat and a day first')}
        action={{
          label: text('our_boats', 'Our Boats'),
          onPress: () => navigation.navigate('Boats', {screen: 'BoatsPlatformScreen'}),
        }}
      />
    </Page>
  );
}

type Props = {boat: SelectedBoat; trip: SelectedPackage; pricing: BoatPricing};

function Addons({boat, trip, pricing}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const gate = useSignInGate();
  const {currency} = useCurrencyFormatter();
  const {send, isBusy} = useSend();
  const [selected, setSelected] = useState<SelectedAddon[]>([]);
  const latest = useRef(selected);
  useLayoutEffect(() => {
    latest.current = selected;
  });
  const [timed, setTimed] = useState<BoatAddon | null>(null);
  const hours = selected.find(({name}) => name === timed?.name)?.hours;
  const total = totalOf(pricing.price, selected);

  function select(addon: BoatAddon) {
    haptic('impactLight');
    setSelected(toggleAddon(selected, addon));
    dispatch(recordFlowStep('Clicked on Addon', {'Screen Name': 'Boats Addon', ...addon}));
  }

  function checkOut() {
    haptic('impactLight');
    if (!gate()) {
      return;
    }
    const addons = bodyOf(selected);
    const {date, time, selectedCategory} = trip;
    const body = {slug: boat.slug, date, time, price_category_id: selectedCategory.id, addons};
    void send({
      request: () => dispatch(getBoatsVerify(body)).unwrap(),
      onDone() {
        // Whoever changes the choice during the check stays, and has the new one priced.
        if (latest.current === selected) {
          dispatch(setAddons(addons));
          navigation.navigate('Boats', {screen: 'BoatsCheckoutScreen'});
        }
      },
    });
  }

  return (
    <Page
      title={text('boat_addons', 'Add-ons')}
      footer={
        <PageFooter total={total === undefined ? undefined : currency(total)}>
          <ButtonV2 size="medium" isLoading={isBusy} onPress={checkOut}>
            {text('checkout', 'Checkout')}
          </ButtonV2>
        </PageFooter>
      }>
      <PageScroll>
        <Card>
          <BoatDetails
            title={boat.title}
            description={formatBookingInfo(trip)}
            image={boat.image}
          />
        </Card>
        <Card title={text('boat_add_to_trip', 'Add to your trip')}>
          {pricing.addons.length === 0 && (
            <CustomText type="P2" color={colors.TextUnselected}>
              {text('boat_no_addons', 'Everything is on board already')}
            </CustomText>
          )}
          {pricing.addons.map(addon => (
            <AddonRow
              key={addon.name}
              addon={addon}
              selected={selected.find(({name}) => name === addon.name)}
              onToggle={() => select(addon)}
              onStep={direction => {
                haptic('impactLight');
                setSelected(stepAddon(selected, addon.name, direction));
              }}
              onHoursPress={() => setTimed(addon)}
            />
          ))}
        </Card>
      </PageScroll>
      <Sheet
        isOpen={timed !== null}
        title={text('boat_how_long', 'For how long?')}
        onClose={() => setTimed(null)}>
        <SheetBody>
          {Array.from({length: timed?.max_hour ?? 0}, (_, index) => index + 1).map(count => (
            <ChoiceRow
              key={count}
              title={countOf(count, 'hour', text)}
              isChosen={count === hours}
              onPress={() => {
                setSelected(setHours(selected, count));
                setTimed(null);
              }}
            />
          ))}
        </SheetBody>
      </Sheet>
    </Page>
  );
}
