import { useState } from "react";
import { FlatList } from "../../../components/list/FlatList";
import { PagedList } from "../../../components/list/PagedList";
import { Divider } from "../../../components/look/Divider";
import { Container } from "../../../components/page/Container";
import { FloatingButton } from "../../../components/page/FloatingButton";
import { Loaded } from "../../../components/page/Loaded";
import type { ScreenProps } from "../../../components/page/routes";
import { useLeave } from "../../../core/useLeave";
import { BRANCH_STUDENT_TYPE } from "../../../settings/app";
import { rowOf, StudentFilters, StudentInfoCard, StudentSearch, studentList } from "../../students";
import { GarmentScanner } from "../laundry/GarmentScanner";
import { useDormitories } from "../useDormitories";

/** Here the user finds a garment to wash: by its owner, in a dormitory that the user serves, or by its label. */
export default function LaundryStudents({ navigation }: ScreenProps) {
  const [filter, setFilter] = useState<Parameters<typeof studentList>[0]>({ search: "" });
  const [scanning, setScanning] = useState(false);
  const dormitories = useDormitories("laundry");
  const leave = useLeave();
  return (
    <Container>
      <StudentSearch onSearch={(search) => setFilter((before) => ({ ...before, search }))} />
      <Loaded read={dormitories}>
        {(served) => (
          <>
            <StudentFilters
              filter={filter}
              change={(part) => setFilter((before) => ({ ...before, ...part }))}
              filters={["dormitory"]}
              availableDormitories={served.map(({ id }) => id)}
              placeholderDormitories="Pilih Asrama"
            />
            {filter.dormitory_id ? (
              <PagedList
                query={studentList(filter)}
                renderItem={({ item }) => (
                  <StudentInfoCard
                    {...rowOf(item)}
                    onPress={() => navigation.navigate("select_dress_laundry", { student: item })}
                  />
                )}
                ItemSeparatorComponent={Divider}
                emptyMessage={`Tidak ada ${BRANCH_STUDENT_TYPE}`}
              />
            ) : (
              <FlatList data={[]} renderItem={null} emptyMessage="Pilih asrama terlebih dahulu" />
            )}
          </>
        )}
      </Loaded>
      <FloatingButton label="Scan Pakaian" iconName="scan" onPress={() => setScanning(true)} />
      <GarmentScanner
        isOpen={scanning}
        onClose={() => setScanning(false)}
        onFound={(cloth) => leave(() => navigation.navigate("laundry", { cloth, status: "washed" }))}
      />
    </Container>
  );
}
