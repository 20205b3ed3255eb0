/*
 * Draws three carousels below each other from a fixed table, each inside a titled section. An
 * entry of the table sets the scene, the pace and the side margin for its whole carousel, while a
 * slide adds only a motif and its words. Nothing is loaded, and no press handler is attached.
 */
import { StyleSheet, View } from 'react-native';
import { ClassPicture, type ClassScene } from '@/assets/approve/ClassPicture';
import type { Motif } from '@/assets/guide/Flash';
import { scaled, windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Carousel } from '@/components/tabs/Carousel';
import { Banner, Section } from '../components/brochure';

interface Showcase {
  title: string;
  line: string;
  scene: ClassScene;
  autoplayMs: number;
  /**
   * Space left free at each side, so it is taken off the window's width twice: 20 in a window of
   * 390 leaves a carousel of 350. Above zero it also brings the rounded corners.
   */
  inset: number;
  /**
   * The motif is the slide's key as well, so it may occur once per showcase. Two showcases may
   * share one, as keys need to differ only among siblings.
   */
  slides: [motif: Motif, title: string, line: string][];
}

/**
 * Shared by the carousel and its slides, so that a banner fills the frame exactly.
 */
const HEIGHT = 176;

const SHOWCASES: Showcase[] = [
  {
    title: '已入驻的培训机构',
    line: '我们已经入驻Quorlin平台',
    scene: 'school',
    autoplayMs: 2500,
    inset: 0,
    slides: [
      ['wave', '传统纹身学堂', '从白描学到满背'],
      ['rose', '写实进修班', '小班授课，一对一改图'],
      ['butterfly', '小图工作室', '零基础入门，随到随学'],
    ],
  },
  {
    title: '入驻导师风采',
    line: '认识更多朋友，体会学习的快乐',
    scene: 'teacher',
    autoplayMs: 3000,
    inset: 0,
    slides: [
      ['lotus', '水墨导师', '讲构图，也讲留白'],
      ['swallow', '传统导师', '一条线，练到稳为止'],
      ['moon', '点刺导师', '用疏密画出光影'],
      ['heart', '色彩导师', '让颜色经得起时间'],
    ],
  },
  {
    title: '看看老师与学员怎么说',
    line: '听听他们的心理话',
    scene: 'practice',
    autoplayMs: 4000,
    inset: 20,
    slides: [
      ['mountain', '老师说', '来咨询的，都是真心想学的人。'],
      ['rose', '学员说', '先看作品再选老师，心里有底。'],
      ['wave', '老师说', '招生省了心，就能专心教课。'],
      ['swallow', '学员说', '在同城就找到了合适的学校。'],
    ],
  },
];

/** Life at the schools that have enrolled, in three carousels. */
export function Showcases() {
  return SHOWCASES.map(({ title, line, scene, autoplayMs, inset, slides }) => (
    <Section key={title} title={title} line={line}>
      <Carousel
        loop
        dots
        autoplayMs={autoplayMs}
        width={windowWidth - 2 * inset}
        height={HEIGHT}
        style={inset > 0 && styles.inset}
      >
        {slides.map(([motif, caption, words]) => (
          <Banner key={motif} title={caption} line={words} style={styles.slide}>
            <View style={styles.ground}>
              <ClassPicture scene={scene} motif={motif} width={scaled(128)} />
            </View>
          </Banner>
        ))}
      </Carousel>
    </Section>
  ));
}

const styles = StyleSheet.create({
  inset: { alignSelf: 'center', borderRadius: 12 },
  slide: { height: HEIGHT },
  ground: { padding: 6, borderRadius: 12, backgroundColor: colors.cream },
});
