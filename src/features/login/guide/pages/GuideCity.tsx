/*
 * Asks for the city, which comes either from the region selector or from the device's location.
 * Locating is asynchronous and can finish after the user has chosen by hand, so a counter of
 * manual choices decides whether a late result may still replace the place. The place stays in
 * local state until it is confirmed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NativeUtils } from '@/app/host/NativeUtils';
import { getLocatedPlace } from '@/app/regions';
import { Sector } from '@/app/roles';
import { CityPicture } from '@/assets/guide/CityPicture';
import { useHostEvent } from '@/components/hooks';
import { scaled } from '@/components/metrics';
import { RegionSelector } from '@/components/pickers/regionDialogs';
import { chosenPlace, hasPlace, locatedPlace } from '../../profile/answers';
import { PlaceField } from '../../profile/fields';
import { guideStore } from '../guideStore';
import { GuidePage, type PageProps } from './GuidePage';

export function GuideCity({ type, nextAction }: PageProps<'chengshi'>) {
  const [place, setPlace] = useState(guideStore.data.chengshi);
  const selector = useRef<RegionSelector>(null);
  // A ref, because the callback in locate must see the count at the time the location arrives, not
  // the one from its own render.
  const choices = useRef(0);

  function locate(replace: boolean) {
    const choicesBefore = choices.current;
    void getLocatedPlace().then((info) => {
      const located = locatedPlace(info ?? {});
      // The user may have chosen a place while the host was looking.
      const mayReplace = replace && choices.current === choicesBefore;
      // The updater looks at the place held on arrival. If locating began at count 0 and the user
      // has chosen since, the count is 1 and the choice stays. An empty place is filled in either
      // case, and a result without a place changes nothing.
      if (hasPlace(located)) setPlace((held) => (mayReplace || !hasPlace(held) ? located : held));
    });
  }

  function getCityTopicClassify() {
    if (!hasPlace(place)) locate(false);
  }

  function choose(choice: Parameters<typeof chosenPlace>[0]) {
    choices.current += 1;
    setPlace(chosenPlace(choice));
  }

  function locateNow() {
    NativeUtils.getLocationAuth();
    locate(true);
  }

  const onCreated = useEffectEvent(getCityTopicClassify);
  // Runs once on mount. The same check follows on LocationReady and leaves a place that is already
  // there alone.
  useEffect(() => onCreated(), []);
  useHostEvent('LocationReady', getCityTopicClassify);

  return (
    <>
      <GuidePage
        title="请选择您所在的城市"
        isValid={hasPlace(place)}
        onNext={() => nextAction({ type, data: place })}
      >
        <PlaceField place={place} onPress={() => selector.current?.toggle()} onLocate={locateNow} />
        <CityPicture
          forTattooist={guideStore.data.sector === Sector.tattooist}
          size={scaled(316)}
          style={styles.picture}
        />
      </GuidePage>
      <RegionSelector ref={selector} title="地区选择" onAddressSelected={choose} />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginTop: 44 },
});
