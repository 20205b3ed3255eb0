import type { Feed } from '@/app/records/feed';
import { updateMessageRead } from '@/features/chat/api';
import { ConsultationCard, openConsultation } from './ConsultationCard';

interface Props {
  data: Feed;
  index: number;
  showCity?: boolean;
  onPress: (index: number) => void;
}

/** The server's `read` is 1 until the consultation has been opened. */
const UNREAD = 1;

export const asOpened = (data: Feed): Feed => ({ ...data, read: 0 });

/** A consultation as tattooists see it. Opening it marks its notice as read. */
export function QuestionItem({ data, index, showCity, onPress }: Props) {
  function open() {
    onPress(index);
    void updateMessageRead(data.noticeId);
    openConsultation(asOpened(data));
  }

  return (
    <ConsultationCard
      data={data}
      action="联系Ta"
      maxPictures={3}
      isNew={data.read === UNREAD}
      showCity={showCity}
      onPress={open}
    />
  );
}
