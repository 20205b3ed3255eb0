import { createRef } from 'react';
import { advance, fireEvent, screen, settle, show, texts } from '@sandbox/testing';
import { Text } from '../widgets/Text';
import { Carousel, type CarouselHandle } from './Carousel';

const pages = ['一', '二', '三'].map((name) => <Text key={name}>{name}</Text>);

test('a loop plays round, waits while it is held, and hides its copies from screen readers', async () => {
  const seen: number[] = [];
  await show(
    <Carousel height={100} loop autoplayMs={1000} onIndexChange={(index) => seen.push(index)}>
      {pages}
    </Carousel>,
  );
  expect(texts()).toEqual(['一', '二', '三']);
  await advance(3000);
  fireEvent(screen.getByTestId('carousel'), 'scrollBeginDrag');
  await advance(3000);
  expect(seen).toEqual([1, 2, 0]);
});

test('without a loop it follows swipes and commands, and stops at its ends', async () => {
  const seen: number[] = [];
  const carousel = createRef<CarouselHandle>();
  await show(
    <Carousel ref={carousel} width={300} height={100} onIndexChange={(index) => seen.push(index)}>
      {pages}
    </Carousel>,
  );
  fireEvent(screen.getByTestId('carousel'), 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { x: 300 } },
  });
  for (const by of [5, 1, -2]) {
    await settle();
    carousel.current?.scrollBy(by);
  }
  await settle();
  expect(seen).toEqual([1, 2, 0]);
});
