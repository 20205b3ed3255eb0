import { useContext, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type RefreshControlProps } from 'react-native';
import type { Drag } from './drags';
import { PullContext } from './PullContext';

/** How far the pointer must pull. */
const TRIGGER = 70;
const SIZE = 36;
/** Where the spinner stays during a refresh. */
const REST = 16;

export default function RefreshControl(props: RefreshControlProps) {
  const { refreshing, progressViewOffset = 0, tintColor, colors } = props;
  const [pulled, setPulled] = useState(0);
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });

  useImperativeHandle(useContext(PullContext), () => ({
    startPull(): Drag | undefined {
      if (latest.current.enabled === false || latest.current.refreshing) return undefined;
      let reached = 0;
      return {
        move(distance) {
          reached = distance;
          setPulled(distance);
        },
        end() {
          setPulled(0);
          if (reached >= TRIGGER) latest.current.onRefresh?.();
        },
      };
    },
  }));

  if (!refreshing && pulled <= 0) return null;
  const progress = refreshing ? 1 : Math.min(pulled / TRIGGER, 1.5);
  const top = progressViewOffset + progress * (REST + SIZE) - SIZE;
  return (
    <View style={[styles.disc, { top, opacity: progress }]}>
      <ActivityIndicator
        accessibilityLabel={refreshing ? '正在刷新' : '下拉刷新'}
        animating={progress >= 1}
        hidesWhenStopped={false}
        color={tintColor ?? colors?.[0] ?? '#666'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    left: '50%',
    zIndex: 20,
    width: SIZE,
    height: SIZE,
    marginLeft: -SIZE / 2,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.25)',
    pointerEvents: 'none',
  },
});
