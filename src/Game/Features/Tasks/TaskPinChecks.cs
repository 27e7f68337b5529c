namespace Gridhold;

/// <summary>Tells those who ask <see cref="PinSystem"/> whether a task's reward waits.</summary>
public static class TaskPinChecks
{
    extension(PinSystem pins)
    {
        public void CheckTaskPin() => pins.OnTaskPinCheck?.Invoke(TaskPinHandler.HasDone(GameData.userData.userTask));
    }
}
