import type { ImageSourcePropType } from 'react-native';
import lihai from 'emoji-datasource-twitter/img/twitter/64/1f60f.png';
import hufen from 'emoji-datasource-twitter/img/twitter/64/1f970.png';
import yiyue from 'emoji-datasource-twitter/img/twitter/64/1f4c5.png';
import duoshaoqian from 'emoji-datasource-twitter/img/twitter/64/1f911.png';
import tongyi from 'emoji-datasource-twitter/img/twitter/64/1f646.png';
import yiwen from 'emoji-datasource-twitter/img/twitter/64/1f928.png';
import taiwuyu from 'emoji-datasource-twitter/img/twitter/64/1f926.png';
import tinghua from 'emoji-datasource-twitter/img/twitter/64/1f607.png';
import se from 'emoji-datasource-twitter/img/twitter/64/1f60d.png';
import goutou from 'emoji-datasource-twitter/img/twitter/64/1f436.png';
import wuyan from 'emoji-datasource-twitter/img/twitter/64/1f648.png';
import nikan from 'emoji-datasource-twitter/img/twitter/64/1f440.png';
import huaji from 'emoji-datasource-twitter/img/twitter/64/1f92a.png';
import jizhi from 'emoji-datasource-twitter/img/twitter/64/1f913.png';
import jingya from 'emoji-datasource-twitter/img/twitter/64/1f62e.png';
import daxiao from 'emoji-datasource-twitter/img/twitter/64/1f604.png';
import daku from 'emoji-datasource-twitter/img/twitter/64/1f62d.png';
import kanbuqi from 'emoji-datasource-twitter/img/twitter/64/1f612.png';
import buan from 'emoji-datasource-twitter/img/twitter/64/1f61f.png';
import guilian from 'emoji-datasource-twitter/img/twitter/64/1f61c.png';
import kanxi from 'emoji-datasource-twitter/img/twitter/64/1f37f.png';
import kun from 'emoji-datasource-twitter/img/twitter/64/1f62a.png';
import lvle from 'emoji-datasource-twitter/img/twitter/64/1f922.png';
import touyun from 'emoji-datasource-twitter/img/twitter/64/1f635.png';
import zan from 'emoji-datasource-twitter/img/twitter/64/1f929.png';
import jingxia from 'emoji-datasource-twitter/img/twitter/64/1f628.png';
import tuzui from 'emoji-datasource-twitter/img/twitter/64/1f61b.png';
import wuyu from 'emoji-datasource-twitter/img/twitter/64/1f611.png';
import kelian from 'emoji-datasource-twitter/img/twitter/64/1f97a.png';
import outu from 'emoji-datasource-twitter/img/twitter/64/1f92e.png';
import zhuangkelian from 'emoji-datasource-twitter/img/twitter/64/1f979.png';
import jingkong from 'emoji-datasource-twitter/img/twitter/64/1f631.png';
import fanu from 'emoji-datasource-twitter/img/twitter/64/1f621.png';
import feiwen from 'emoji-datasource-twitter/img/twitter/64/1f618.png';
import sikao from 'emoji-datasource-twitter/img/twitter/64/1f914.png';
import weixiao from 'emoji-datasource-twitter/img/twitter/64/1f642.png';
import daimeng from 'emoji-datasource-twitter/img/twitter/64/1f633.png';
import touxiao from 'emoji-datasource-twitter/img/twitter/64/1f92d.png';
import shuai from 'emoji-datasource-twitter/img/twitter/64/1f629.png';
import liulei from 'emoji-datasource-twitter/img/twitter/64/1f622.png';
import han from 'emoji-datasource-twitter/img/twitter/64/1f613.png';
import xiaoku from 'emoji-datasource-twitter/img/twitter/64/1f602.png';
import ku from 'emoji-datasource-twitter/img/twitter/64/1f60e.png';
import bizui from 'emoji-datasource-twitter/img/twitter/64/1f910.png';
import haoqi from 'emoji-datasource-twitter/img/twitter/64/1f9d0.png';
import baiyan from 'emoji-datasource-twitter/img/twitter/64/1f644.png';
import shengqi from 'emoji-datasource-twitter/img/twitter/64/1f620.png';
import ganga from 'emoji-datasource-twitter/img/twitter/64/1f605.png';
import liwu from 'emoji-datasource-twitter/img/twitter/64/1f381.png';
import niu from 'emoji-datasource-twitter/img/twitter/64/1f42e.png';
import gou from 'emoji-datasource-twitter/img/twitter/64/1f415.png';
import xin from 'emoji-datasource-twitter/img/twitter/64/2764-fe0f.png';
import xinsui from 'emoji-datasource-twitter/img/twitter/64/1f494.png';
import meiguihua from 'emoji-datasource-twitter/img/twitter/64/1f339.png';
import diaoxie from 'emoji-datasource-twitter/img/twitter/64/1f940.png';
import huo from 'emoji-datasource-twitter/img/twitter/64/1f525.png';
import dianzan from 'emoji-datasource-twitter/img/twitter/64/1f44d.png';
import ye from 'emoji-datasource-twitter/img/twitter/64/270c-fe0f.png';
import faka from 'emoji-datasource-twitter/img/twitter/64/1f4b3.png';
import heshi from 'emoji-datasource-twitter/img/twitter/64/1f64f.png';
import ok from 'emoji-datasource-twitter/img/twitter/64/1f44c.png';
import baoquan from 'emoji-datasource-twitter/img/twitter/64/1f91c.png';
import quantou from 'emoji-datasource-twitter/img/twitter/64/1f44a.png';
import bixin from 'emoji-datasource-twitter/img/twitter/64/1faf0.png';
import woshou from 'emoji-datasource-twitter/img/twitter/64/1f91d.png';
import bianbian from 'emoji-datasource-twitter/img/twitter/64/1f4a9.png';
import pijiu from 'emoji-datasource-twitter/img/twitter/64/1f37a.png';
import pengbei from 'emoji-datasource-twitter/img/twitter/64/1f37b.png';
import taiyang from 'emoji-datasource-twitter/img/twitter/64/2600-fe0f.png';
import yueliang from 'emoji-datasource-twitter/img/twitter/64/1f319.png';
import baobao from 'emoji-datasource-twitter/img/twitter/64/1f917.png';
import six from 'emoji-datasource-twitter/img/twitter/64/1f919.png';
import baodatui from 'emoji-datasource-twitter/img/twitter/64/1f9b5.png';
import wocuole from 'emoji-datasource-twitter/img/twitter/64/1f647.png';
import guixia from 'emoji-datasource-twitter/img/twitter/64/1f9ce.png';
import kafei from 'emoji-datasource-twitter/img/twitter/64/2615.png';
import shafa from 'emoji-datasource-twitter/img/twitter/64/1f6cb-fe0f.png';
import type { EmojiName } from './emojiNames';

export const EMOJI_PICTURES: Record<EmojiName, ImageSourcePropType> = {
  lihai,
  hufen,
  yiyue,
  duoshaoqian,
  tongyi,
  yiwen,
  taiwuyu,
  tinghua,
  se,
  goutou,
  wuyan,
  nikan,
  huaji,
  jizhi,
  jingya,
  daxiao,
  daku,
  kanbuqi,
  buan,
  guilian,
  kanxi,
  kun,
  lvle,
  touyun,
  zan,
  jingxia,
  tuzui,
  wuyu,
  kelian,
  outu,
  zhuangkelian,
  jingkong,
  fanu,
  feiwen,
  sikao,
  weixiao,
  daimeng,
  touxiao,
  shuai,
  liulei,
  han,
  xiaoku,
  ku,
  bizui,
  haoqi,
  baiyan,
  shengqi,
  ganga,
  liwu,
  niu,
  gou,
  xin,
  xinsui,
  meiguihua,
  diaoxie,
  huo,
  dianzan,
  ye,
  faka,
  heshi,
  ok,
  baoquan,
  quantou,
  bixin,
  woshou,
  bianbian,
  pijiu,
  pengbei,
  taiyang,
  yueliang,
  baobao,
  six,
  baodatui,
  wocuole,
  guixia,
  kafei,
  shafa,
};
