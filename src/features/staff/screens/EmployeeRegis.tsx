import { useState } from "react";
import { useForm } from "react-hook-form";
import { Fields } from "../../../components/form/Fields";
import { MainButton } from "../../../components/look/MainButton";
import { showFailureSoon } from "../../../core/messages";
import { refresh, useQuery } from "../../../core/queries";
import { Box } from "../../../core/theme";
import { useCreate } from "../../../core/useCreate";
import { useLeave } from "../../../core/useLeave";
import { ApplicationSteps } from "../apply/ApplicationSteps";
import { type Employee, EmployeeForm } from "../apply/EmployeeForm";
import { Introduction } from "../apply/Introduction";
import { applyForJob, employeeApplication, jobList } from "../apply/requests";

const nobody: Employee = {
  firstname: "",
  lastname: "",
  salutation_prefix: "",
  salutation_suffix: "",
  role: "",
  nip: "",
  nuptk: "",
  status: "",
};

/** Applies to the administrators for the role of an employee. */
export default function EmployeeRegis() {
  const read = useQuery({ ...employeeApplication(), showError: false, keepPreviousData: true });
  const [filling, setFilling] = useState(false);
  const form = useForm<Employee>({ defaultValues: nobody, mode: "onTouched" });
  // If the service says that an application is waiting, the form was sent, even if the reply was lost.
  useLeave(form.formState.isDirty && read.data?.employee?.decision !== "waiting");
  const [send, { isLoading }] = useCreate({
    ...applyForJob(),
    refreshes: [employeeApplication().name],
    showError: false,
    onSuccess: () => {
      setFilling(false);
      form.reset(form.getValues());
    },
    // The form closes, but keeps what was typed for the next try.
    onError: (message) => {
      setFilling(false);
      showFailureSoon(message);
    },
    onUnknown: showFailureSoon,
  });

  return (
    <ApplicationSteps
      read={read}
      applicationIn={({ employee }) => employee}
      onRefresh={() => refresh(employeeApplication().name, jobList().name)}
    >
      {(application) =>
        filling ? (
          <Box padding="m">
            <Fields saving={isLoading}>
              <EmployeeForm form={form} />
            </Fields>
            <MainButton
              label="Ajukan Verifikasi"
              loading={isLoading}
              onPress={form.handleSubmit((body) => send({ body }))}
              style={{ marginTop: 24 }}
            />
          </Box>
        ) : (
          <Introduction
            animation="employee"
            title="Verifikasi diri Anda sebagai Karyawan"
            application={application}
            label="Verifikasi Sebagai Karyawan"
            loading={read.isFetching}
            onPress={() => setFilling(true)}
          />
        )
      }
    </ApplicationSteps>
  );
}
