/*
 * Lays out the lower part of a shop's page from its home data: guarantee banner, optional training
 * banner, works, special offers, tattooists and reviews. `Section` gives the lists a shared title
 * and an optional button, and `Works` adds its own rule for what a tile does. Lists are cut to a
 * few entries here, and the buttons push screens that show the rest.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CompanyHome } from '@/app/api/company';
import { showImageViewer } from '@/app/host/ImagePreview';
import { JSActivity } from '@/app/host/JSActivity';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import type { Id } from '@/app/records/common';
import type { Company } from '@/app/records/company';
import { getOwnerInfo } from '@/app/store/store';
import { ShopBanner } from '@/assets/company/ShopBanner';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { Divider, PillButton, Text, Touchable } from '@/components/uiKit';
import { MoreVeil, PictureTiles } from '../components/PictureTiles';
import { ShopSpecialTattooCard } from '../offers/offerCards';
import { ShopAssessmentItem } from '../reviews/reviewCards';
import { canEditPictures, guaranteeState } from '../shopRules';
import { ShopClerkCard } from '../team/ShopClerkCard';

interface Props {
  companyId: Id;
  shop: Company;
  home: CompanyHome;
  showSheet: () => unknown;
}

interface SectionProps {
  title: string;
  /** The words of the button that leads to all of its kind. */
  more?: string | false;
  onMore?: () => unknown;
  children: ReactNode;
}

/**
 * Indexed by the result of guaranteeState, so a new state there needs an entry here as well.
 */
const GUARANTEE_BANNERS = { 1: 'signed', 2: 'certified', 3: 'uncertified' } as const;
const WORKS_SHOWN = 9;
const OFFERS_SHOWN = 3;
const CLERKS_SHOWN = 4;

/**
 * The button appears only for non-empty words, so callers can pass `condition && 'words'` and a
 * false condition hides it.
 */
function Section({ title, more, onMore, children }: SectionProps) {
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      {children}
      {!!more && <PillButton quiet text={more} height={36} style={styles.more} onPress={onMore} />}
    </View>
  );
}

function Works({ companyId, shop, home }: Omit<Props, 'showSheet'>) {
  const { count = 0, list = [] } = home.companyWorks ?? {};
  if (!(count > 0)) return null;
  // This covers all loaded works, not just the nine tiles, so the viewer can page beyond them. A
  // missing image becomes an empty string rather than being dropped, which keeps tile and viewer
  // indexes aligned.
  const imageUrls = list.map(({ image = '' }) => image);
  // Both parts are needed. With a count of 24 and 12 loaded, the ninth tile gets the veil; with 24
  // but only 5 loaded, no ninth tile exists to carry it, so every tile just opens the viewer.
  const hasMore = count > WORKS_SHOWN && list.length >= WORKS_SHOWN;

  function pressTile(index: number) {
    // With more to show, indexes 0 to 7 open the viewer and index 8, the veiled tile, goes on to
    // the full list.
    if (!hasMore || index < WORKS_SHOWN - 1) return showImageViewer({ imageUrls, index });
    // The user is read at the moment of the press, so the editing right passed on reflects who is
    // logged in then.
    navigation.push('ShopWorks', {
      companyId: shop.companyId ?? companyId,
      canEdit: canEditPictures(shop, getOwnerInfo()),
    });
  }

  return (
    <Section title="本店作品">
      <PictureTiles
        urls={imageUrls.slice(0, WORKS_SHOWN)}
        side={(windowWidth - 34) / 3}
        gap={2}
        overLast={hasMore && <MoreVeil count={`${count} 张`} action="查看全部" />}
        style={styles.works}
        onPress={pressTile}
      />
    </Section>
  );
}

/** A shop's page from its guarantee down. */
export function ShopSections({ showSheet, ...page }: Props) {
  // `page` holds everything but `showSheet`, which only the tattooist cards need, and is spread
  // into `Works` as it is.
  const { companyId, shop, home } = page;
  const {
    companyTraining: training,
    specialTattooList: offers = [],
    clerks = [],
    assessmentList: reviews = [],
  } = home;
  const state = guaranteeState(shop);

  // The thresholds differ: the offers' button needs a fourth offer, since three are already shown,
  // while the tattooists' button appears from the fourth one, when all four may be on the page.
  // The tattooist section has no length check, so its title shows even for an empty list. Reviews
  // are not cut, and opening all of them requires a login.
  return (
    <>
      <Touchable style={styles.inset} onPress={() => navigation.push('ServeSafeguard', { state })}>
        <ShopBanner kind={GUARANTEE_BANNERS[state]} />
      </Touchable>
      {training && (
        <Touchable
          style={styles.inset}
          onPress={() => JSActivity.go(String(training.type ?? ''), training.url ?? '')}
        >
          <ShopBanner kind="training" />
        </Touchable>
      )}
      <Works {...page} />
      {offers.length > 0 && (
        <Section
          title="特价纹身"
          more={offers.length > OFFERS_SHOWN && '查看全部特价纹身'}
          onMore={() => navigation.push('ShopSpecialTattoos', { companyId })}
        >
          {offers.slice(0, OFFERS_SHOWN).map((offer, index) => (
            <ShopSpecialTattooCard key={index} item={offer} />
          ))}
        </Section>
      )}
      <Section
        title="旗下纹身师"
        more={clerks.length >= CLERKS_SHOWN && '查看全部纹身师'}
        onMore={() => navigation.push('RNAllTattoo', { companyId })}
      >
        {clerks.slice(0, CLERKS_SHOWN).map((clerk, index) => (
          <ShopClerkCard key={index} item={clerk} showSheet={showSheet} />
        ))}
      </Section>
      {reviews.length > 0 && (
        <Section
          title="顾客评价"
          more="查看全部评价"
          onMore={() => passesLogin() && navigation.push('ShopAllComments', { companyId })}
        >
          {reviews.map((review, index) => (
            <View key={index}>
              <ShopAssessmentItem item={review} />
              <Divider inset={pageMargin2} />
            </View>
          ))}
        </Section>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  inset: { marginHorizontal: pageMargin2 },
  title: {
    marginTop: 14,
    marginBottom: 6,
    marginHorizontal: pageMargin2,
    fontSize: 17,
    fontWeight: '600',
    color: colors.ink,
  },
  works: { marginTop: 6, marginHorizontal: pageMargin2 },
  more: { marginTop: 12, marginHorizontal: pageMargin2 },
});
