namespace Kelmo;

static class Helped
{
    /// <summary>A child who presses nothing but what the helping hand holds, to be done in every frame.</summary>
    /// <param name="thinks">Seconds for which it sees the hand first.</param>
    public static Action PressWhatHelps(this Play play, float thinks, float holds = 0)
    {
        PressHere help = play.Find<PressHere>();
        float seen = 0;
        return () =>
        {
            seen = help.Shown is null ? 0 : seen + Time.Delta;
            if (seen < thinks) return;
            play.Hold(Camera.ToScreen(help.Shown!.WorldPosition), holds);
            seen = 0;
        };
    }
}
