/*
 * Tests the region dialogs in two groups. The tabbed ones are driven through their instance, as a
 * reference would do it, and then by taps. The wheel ones get made-up scroll offsets, and what
 * they chose is read by pressing the confirm button.
 */
import { advance, fireEvent, press, screen, settle, show, texts, within } from '@sandbox/testing';
import { CityPickerDialog } from './CityPickerDialog';
import { RegionPickerDialog, RegionSelector } from './regionDialogs';
import type { RegionPreset } from './RegionPicker';
import { YearPickerDialog } from './YearPickerDialog';

const zhejiang = { code: '330000', name: '浙江省' };
const hangzhou = { code: '330100', name: '杭州市' };

describe('by tabs', () => {
  // Expects exactly one text inside the element, and gives its string.
  const textIn = (element: Parameters<typeof within>[0]) => within(element).getByText(/./).props.children;
  const tabs = () => screen.getAllByRole('tab').map(textIn);
  const ticked = () => screen.queryAllByRole('radio', { checked: true }).map(textIn);

  async function openDialog(
    Dialog: typeof RegionPickerDialog | typeof RegionSelector,
    ...preset: RegionPreset[]
  ) {
    const onAddressSelected = jest.fn();
    await show(<Dialog onAddressSelected={onAddressSelected} />);
    // The fresh mock serves as the search key for the mounted dialog, whose methods are then
    // called directly.
    const dialog: RegionPickerDialog | RegionSelector = screen.UNSAFE_getByProps({
      onAddressSelected,
    }).instance;
    // Comes before `toggle`, because the picker reads its preset once, when it opens.
    dialog.setData(...preset);
    dialog.toggle();
    await settle();
    return onAddressSelected;
  }

  it('reports a province and the city just tapped, and hides', async () => {
    const report = await openDialog(
      RegionPickerDialog,
      { ...zhejiang, code: 330000 },
      { code: 330200, name: '宁波市' },
    );
    // With both levels preset, the dialog opens on its last tab, the cities. The numeric codes
    // were turned into strings, as the report below shows.
    expect([tabs(), ticked()]).toEqual([['浙江省', '宁波市'], ['宁波市']]);
    await press('杭州市');

    expect(report.mock.calls).toEqual([[{ province: zhejiang, city: hangzhou }]]);
    expect(texts()).toEqual([]);
  });

  it('clears the lower levels with each choice, and reports only a district', async () => {
    const report = await openDialog(
      RegionSelector,
      { code: 510000, name: '四川省' },
      { code: 510100, name: '成都市' },
    );
    // Two of three levels are preset, so it opens one level further down, on the districts of 成都市.
    expect(texts()).toContain('锦江区');
    await press('四川省');
    await press('浙江省');
    expect(tabs()).toEqual(['浙江省', '请选择']);
    await press('杭州市');
    expect(report).not.toHaveBeenCalled();
    await press('西湖区');

    expect(report.mock.calls).toEqual([
      [{ province: zhejiang, city: hangzhou, area: { code: '330106', name: '西湖区' } }],
    ]);
  });

  it('starts at the provinces when given a city alone, and closes without a report', async () => {
    // The missing province ends the preselection, so the city after it is dropped.
    const report = await openDialog(RegionPickerDialog, null, hangzhou);
    expect(tabs()).toEqual(['请选择']);
    await press('浙江省');
    await press('关闭');

    expect(report).not.toHaveBeenCalled();
    expect(texts()).toEqual([]);
  });
});

describe('on wheels', () => {
  const handlers = { custom: jest.fn(), onCancel: jest.fn() };

  async function turn(wheel: string, event: 'scroll' | 'scrollEndDrag' | 'momentumScrollEnd', y: number) {
    fireEvent(screen.getByLabelText(wheel), event, { nativeEvent: { contentOffset: { x: 0, y } } });
    await settle();
  }

  async function confirmed() {
    await press('确定');
    // The mocks are shared by the tests in this group, so only the latest call counts.
    return handlers.custom.mock.lastCall[0];
  }

  // Rows are 25 high and give way beyond 12.5. Offset 262.5 is (262.5 - 12.5) / 25 = 10, so 1990,
  // while 263 rounds up to row 11. Offsets beyond either end stop at the first or last year.
  it.each([
    [262.5, 1990],
    [263, 1991],
    [-40, 1980],
    [99_999, new Date().getFullYear()],
  ])('settles at offset %d on %d, and opens at 2005 again', async (offset, year) => {
    await show(<YearPickerDialog visible {...handlers} />);
    await turn('年份', 'momentumScrollEnd', offset);
    expect(await confirmed()).toEqual({ year });

    await show(<YearPickerDialog visible={false} {...handlers} />);
    await show(<YearPickerDialog visible {...handlers} />);
    expect(await confirmed()).toEqual({ year: 2005 });
  });

  it('settles a drag after a moment, unless a flick carries it on', async () => {
    await show(<YearPickerDialog visible {...handlers} />);
    // Gets past the delayed first jump, which would cancel a settling that is still waiting.
    await advance(100);
    await turn('年份', 'scrollEndDrag', 250);
    // The 200 ms wait for a flick is not over yet, so the old year still counts.
    expect(await confirmed()).toEqual({ year: 2005 });
    await advance(250);
    expect(await confirmed()).toEqual({ year: 1990 });

    await turn('年份', 'scrollEndDrag', 500);
    // Scrolling cancels the waiting settle. No momentum end follows, so 1990 stays instead of the
    // 2000 that offset 500 would give.
    await turn('年份', 'scroll', 520);
    await advance(250);
    expect(await confirmed()).toEqual({ year: 1990 });
  });

  it('resets the wheels to the right of the one that moved', async () => {
    await show(<CityPickerDialog visible {...handlers} />);
    expect((await confirmed()).addressText).toEqual(['北京市', '北京市', '东城区']);

    await turn('省份', 'momentumScrollEnd', 250);
    // Moves the districts off their first row, so that the turn of the cities after it has
    // something to reset.
    await turn('区县', 'momentumScrollEnd', 50);
    await turn('城市', 'momentumScrollEnd', 25);
    expect(await confirmed()).toEqual({
      provinceCode: '330000',
      cityCode: '330200',
      countyCode: '330203',
      addressText: ['浙江省', '宁波市', '海曙区'],
      cityName: '浙江省',
    });

    // This settle is still waiting when the province changes. It must not put its row on the new
    // province's cities.
    await turn('城市', 'scrollEndDrag', 75);
    await turn('省份', 'momentumScrollEnd', 50);
    await advance(250);
    expect((await confirmed()).addressText).toEqual(['河北省', '石家庄市', '长安区']);
  });
});
