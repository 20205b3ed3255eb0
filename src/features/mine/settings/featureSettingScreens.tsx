/*
 * Two screens show the same personalisation switch but keep its value in different places. For a
 * signed-in user the server decides: the value is loaded from it, and a change is posted before
 * the switch moves. For a tourist the value is read from and written to device storage, with no
 * request. Each uses a storage key of its own, so one does not overwrite the other.
 */
import { StyleSheet, View } from 'react-native';
import { EventBus } from '@/app/eventBus';
import type { Envelope } from '@/app/http/response';
import { oneAtATime } from '@/app/oneAtATime';
import { FEATURESETTINGOPEN, TOURISTFEATURESETTINGOPEN } from '@/app/storage/keys';
import { storage } from '@/app/storage/storage';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { InitScreen, Screen, Switch, Text } from '@/components/uiKit';
import { getRecommendSettingAPI, postRecommendSettingAPI, type RecommendSetting } from '../settingApi';
import { GreyHeader } from './GreyHeader';

/**
 * Undefined until the server or the storage has answered.
 */
interface State {
  recommendContentAuth?: boolean;
}

const LABEL = '开启个性化推荐';

/**
 * Holds no value itself: it shows what the screen passes in, so the switch moves only when the
 * screen's state does.
 */
function PersonalisationSwitch(props: { value?: boolean; onChange: (value: boolean) => unknown }) {
  return (
    <View style={styles.page}>
      <View style={[commonStyles.row, styles.card]}>
        <Text style={styles.label}>{LABEL}</Text>
        <Switch {...props} label={LABEL} />
      </View>
      <Text style={styles.note}>关闭后，将不会使用你的偏好特征进行内容推荐，你可能会看到不感兴趣的内容</Text>
    </View>
  );
}

/** A signed-in user's switch is the server's: it moves only once the server has accepted. */
export class FeatureSettingScreen extends InitScreen<'FeatureSetting', State> {
  override getDataByApi() {
    return getRecommendSettingAPI();
  }

  /**
   * A user who has never chosen counts as switched on, so only a missing or null value becomes
   * true. A stored 0 or false is kept as off.
   */
  override onRefreshSuccess({ data }: Envelope<RecommendSetting>) {
    return { recommendContentAuth: Boolean(data?.recommendContentAuth ?? true) };
  }

  override renderHeader() {
    return <GreyHeader title="个性化选项" />;
  }

  override renderSuccessBody() {
    return (
      <PersonalisationSwitch value={this.state.recommendContentAuth} onChange={this._updateValueChange} />
    );
  }

  /**
   * Later taps are ignored while one change is under way, so two posts cannot overtake each other.
   */
  private readonly _updateValueChange = oneAtATime(async (recommendContentAuth: boolean) => {
    const res = await postRecommendSettingAPI({ recommendContentAuth });
    // A refusal stops here, before the state, the event and the storage, so all three keep the old
    // value.
    if (!res.isOk) return;
    this.accept(() => ({ recommendContentAuth }));
    // Tells listeners elsewhere in the app at once, without waiting for the storage.
    EventBus.fire('updateRecommendContentAuth', { recommendContentAuth });
    await storage.saveValue(FEATURESETTINGOPEN, recommendContentAuth);
  });
}

/** A tourist's switch is kept on the device alone. */
export class TouristFeatureSettingScreen extends Screen<'TouristFeatureSetting', State> {
  /**
   * Nothing stored gives undefined, which the switch shows as off, unlike the signed-in default.
   */
  override onMount() {
    void storage
      .findValue<boolean>(TOURISTFEATURESETTINGOPEN)
      .then((recommendContentAuth) => this.setState({ recommendContentAuth }));
  }

  override renderHeader() {
    return <GreyHeader title="个性化选项" />;
  }

  override renderBody() {
    return (
      <PersonalisationSwitch value={this.state.recommendContentAuth} onChange={this._updateValueChange} />
    );
  }

  /**
   * The switch moves at once, as there is no server to wait for; the returned promise is that of
   * the saving.
   */
  private readonly _updateValueChange = (value: boolean) => {
    this.setState({ recommendContentAuth: value });
    return storage.saveValue(TOURISTFEATURESETTINGOPEN, value);
  };
}

const styles = StyleSheet.create({
  page: { gap: 10, padding: pageMargin2 },
  card: { padding: pageMargin2, borderRadius: 12, backgroundColor: colors.white },
  label: { flex: 1, fontSize: 15, color: colors.ink },
  note: { paddingHorizontal: 4, fontSize: 12, lineHeight: 19, color: colors.muted },
});
