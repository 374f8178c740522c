import { computed } from "mobx";
import { observer } from "mobx-react";
import { useState } from "react";
import { StyleSheet } from "react-native";
import type { PagedList } from "../lists/PagedList";
import { PagedListView } from "../lists/PagedListView";
import { CommonNoDataView } from "../views/CommonNoDataView";
import { AlarmRecordRow } from "./AlarmRecordRow";
import noAlarms from "./images/noAlarms.png";
import { placesInDays, type UserAlarmRecord } from "./UserAlarmRecord";

interface Props {
  list: PagedList<UserAlarmRecord>;
  /** What an empty list says. */
  empty: string;
}

/** Alarm records on a time line, day by day. */
export const AlarmRecordList = observer(function AlarmRecordList({ list, empty }: Props) {
  const [places] = useState(() => computed(() => placesInDays(list.listDataSource), { keepAlive: true }));
  return (
    <PagedListView
      list={list}
      row={(record, place) => <AlarmRecordRow record={record} {...places.get()[place]} />}
      // Records have no id, and two may say the same at the same time.
      keyExtractor={(_, place) => String(place)}
      contentContainerStyle={styles.list}
      empty={<CommonNoDataView imageuRL={noAlarms} startText={empty} backgroundColor="white" />}
      end=""
    />
  );
});

const styles = StyleSheet.create({ list: { paddingTop: 10 } });
