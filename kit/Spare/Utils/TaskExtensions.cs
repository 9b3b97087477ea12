namespace Kelmo;

public static class TaskExtensions
{
    /// <summary>For work that nobody waits for: what goes wrong in it is logged.</summary>
    public static async void LogFaults(this Task work, object where)
    {
        try { await work; }
        catch (Exception fault) { World.Current.Log.Error(where, fault); }
    }
}
