import { useRef, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { FootBar } from '@/components/frame/FootBar';
import { MapPin } from '@/components/map/MapPin';
import { MapView } from '@/components/map/MapView';
import { MyMarker } from '@/components/map/MyMarker';
import { SearchMap } from '@/components/map/SearchMap';
import { EmptyRetryView } from '@/components/states/EmptyRetryView';
import { Text } from '@/components/Text';
import { MAP_CENTRE, MAP_STYLE_URL } from '@/config/settings';
import { Colors } from '@/config/theme/Colors';
import { Corners, pageInset } from '@/config/theme/Shapes';
import { getLocation } from '@/data/location/getLocation';
import type { MapHandle, MapPosition } from '@/platform/MapView.types';

import { isSamePosition } from './isSamePosition';

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

interface Props {
  /**
   * The position that is known already. Without one, the map goes to where the phone stands, and nothing can be picked
   * before a place was chosen or the map was moved by hand.
   */
  start: MapPosition | null;
  pin?: ReactNode;
  /** The button that picks what lies under the pin. */
  button: string;
  /** Without it the map is only looked at, and the pin stays where the position is. */
  onPick?: (position: MapPosition, map: MapHandle) => void;
  onRest?: (centre: MapPosition) => void;
  /** `MyMarker`s. */
  children?: ReactNode;
}

const usualPin = <MapPin />;

/** A map that is moved under a fixed pin, to pick a position. */
export function PositionPicker({ start, pin = usualPin, button, onPick, onRest, children }: Props) {
  const map = useRef<MapHandle>(null);
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  /** Before that, a phone's map can't even be asked where it is. */
  const [isReady, setIsReady] = useState(false);
  const [isMoved, setIsMoved] = useState(false);
  const isUntouched = useRef(true);
  /** Where the map is on its way to, until it is there or a finger moves it on. */
  const [goal, setGoal] = useState<MapPosition | null>(null);
  const [first] = useState(start ?? MAP_CENTRE);
  /** Where the app itself has put the map. */
  const [putAt, setPutAt] = useState(first);
  const hasPosition = start !== null || isMoved;

  function rest(centre: MapPosition) {
    setIsReady(true);
    if (goal) {
      if (isSamePosition(centre, goal)) setGoal(null);
    } else if (!isSamePosition(centre, putAt)) {
      isUntouched.current = false;
      setIsMoved(true);
    }
    onRest?.(centre);
  }

  function travel(place: MapPosition) {
    setGoal(place);
    setPutAt(place);
    map.current?.moveTo(place);
  }

  function choose(place: MapPosition) {
    isUntouched.current = false;
    setIsMoved(true);
    travel(place);
  }

  async function goToPhone() {
    const here = await getLocation().catch(() => null);
    if (here && isUntouched.current) travel(here);
  }

  async function pick() {
    // A picture of the map is to show the place, too.
    for (let looks = 0; goal && looks < 15; looks++) {
      const centre = await map.current?.getCentre();
      if (!centre || isSamePosition(centre, goal)) break;
      await pause(100);
    }
    if (map.current) onPick?.(goal ?? (await map.current.getCentre()), map.current);
  }

  if (hasFailed) {
    return (
      <EmptyRetryView
        icon="wifi-off"
        description="Không tải được bản đồ"
        onRetryPress={() => {
          // It starts where it did at first.
          isUntouched.current = true;
          setIsReady(false);
          setIsMoved(false);
          setGoal(null);
          setPutAt(first);
          setHasFailed(false);
          setAttempt(attempt + 1);
        }}
      />
    );
  }
  return (
    <>
      <View style={styles.map}>
        <View
          style={StyleSheet.absoluteFill}
          // Hears of every touch, and leaves it to the map.
          onStartShouldSetResponderCapture={() => {
            Keyboard.dismiss();
            isUntouched.current = false;
            setGoal(null);
            return false;
          }}
        >
          <MapView
            key={attempt}
            ref={map}
            styleUrl={MAP_STYLE_URL}
            start={first}
            onRest={rest}
            onLoad={() => {
              setIsReady(true);
              if (onPick && !start) void goToPhone();
            }}
            onFail={() => setHasFailed(true)}
          >
            {children}
            {onPick || !start ? null : (
              <MyMarker title="Vị trí" coordinate={start}>
                {pin}
              </MyMarker>
            )}
          </MapView>
        </View>
        {onPick ? <View style={styles.pin}>{pin}</View> : null}
        {onPick ? <SearchMap autoFocus={!start} onChooseAddress={choose} /> : null}
        {onPick && !hasPosition ? (
          <Text color={Colors.white} style={styles.hint}>
            Di chuyển bản đồ để đặt điểm đánh dấu vào đúng vị trí
          </Text>
        ) : null}
      </View>
      {onPick ? (
        <FootBar>
          <Button text={button} disabled={!isReady || !hasPosition} onPress={() => void pick()} />
        </FootBar>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden' },
  // Its lower end stands on the middle of the map.
  pin: { position: 'absolute', bottom: '50%', alignSelf: 'center', pointerEvents: 'none' },
  hint: {
    position: 'absolute',
    bottom: 40,
    left: pageInset,
    right: pageInset,
    padding: 10,
    borderRadius: Corners.control,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: 'rgba(0,0,0,0.65)',
    pointerEvents: 'none',
  },
});
