export interface ReloginState {
  need_relogin: boolean;
}
