import Award from 'lucide-react-native/icons/award';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import BookOpen from 'lucide-react-native/icons/book-open';
import Briefcase from 'lucide-react-native/icons/briefcase';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Headset from 'lucide-react-native/icons/headset';
import MapPin from 'lucide-react-native/icons/map-pin';
import Megaphone from 'lucide-react-native/icons/megaphone';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Search from 'lucide-react-native/icons/search';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Ticket from 'lucide-react-native/icons/ticket';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import Users from 'lucide-react-native/icons/users';
import type { CertificationKind } from '@/assets/approve/Emblem';
import type { Point } from './brochure';

/** What the explanations say that each certification brings. */
export const BENEFITS: Record<CertificationKind, Point[]> = {
  realName: [
    { icon: BadgeCheck, title: '专属认证标识', text: '昵称旁点亮标识，爱好者咨询更放心' },
    { icon: MessageCircle, title: '私信与留微信', text: '直接联系有纹身意向的爱好者' },
    { icon: Award, title: '申请更多认证', text: '可继续申请手艺认证、创建店铺' },
    { icon: Briefcase, title: '招聘与求职', text: '发布求职信息，找到合适的店铺' },
  ],
  skill: [
    { icon: Award, title: '金、银、铜三级奖章', text: '依据展会与大赛的获奖成绩专业评定' },
    { icon: BadgeCheck, title: '奖章随作品展示', text: '主页、动态和搜索结果中都能看到' },
    { icon: TrendingUp, title: '登上手艺榜单', text: '让看重手艺的爱好者先找到你' },
  ],
  shop: [
    { icon: BadgeCheck, title: '认证店标识', text: '店铺主页与成员主页同步展示' },
    { icon: MapPin, title: '同城排名靠前', text: '附近的爱好者更容易找到店铺' },
    { icon: Ticket, title: '特价与优惠活动', text: '发布特价纹身，报名平台优惠券活动' },
    { icon: CalendarCheck, title: '招聘与客情管理', text: '招募纹身师，跟进每一位意向顾客' },
  ],
  sign: [
    { icon: ShieldCheck, title: '平台服务保障', text: '签订保障协议，顾客下单没有顾虑' },
    { icon: BadgeCheck, title: '签约店标识', text: '店铺与旗下纹身师一同点亮' },
    { icon: MapPin, title: '同城名额有限', text: '每座城市只与少数优秀店铺签约' },
    { icon: MessageCircle, title: '本省咨询优先看', text: '第一时间回复爱好者的纹身咨询' },
    { icon: Megaphone, title: '官方推广', text: '作品获得首页与图库的推荐机会' },
    { icon: Headset, title: '专人对接', text: '从签约到运营，都有工作人员协助' },
  ],
  training: [
    { icon: Users, title: '精准学员', text: '想学纹身的爱好者每天在这里咨询' },
    { icon: MessageCircle, title: '查看学员微信', text: '入驻机构可直接联系意向学员' },
    { icon: BookOpen, title: '发布招生信息', text: '培训班与收徒信息长期展示' },
    { icon: Search, title: '机构专区', text: '在培训频道拥有自己的位置' },
    { icon: Megaphone, title: '官方推广', text: '优秀课程与学员作品获得推荐' },
    { icon: Headset, title: '专人对接', text: '从入驻到招生，都有工作人员协助' },
  ],
};
