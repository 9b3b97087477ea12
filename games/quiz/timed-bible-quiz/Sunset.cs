namespace Kelmo.Games.Tavurin;

/// <summary>The story's land on a bright day. With the sand the sun goes down.</summary>
sealed class Sunset : SceneObject
{
    /// <summary>Seen as soft, and the whole screen needn't be painted in every frame.</summary>
    const float Steps = 60;

    public Sunset(StoryLook look, VN_SandEffect sand) : base("Land")
    {
        Picture day = look.LandAt(Daylight.Noon), evening = look.LandAt(Daylight.Evening);
        bool isDark = evening == day;
        if (look.IsByWater) (day, evening) = (Jetty.Before(day, isDark ? Daylight.Night : Daylight.Noon), Jetty.Before(evening, Daylight.Evening));
        Add(new Image(day));
        if (isDark) return;
        var late = new Prop(evening) { IsFarOff = true, Alpha = 0 };
        Add(late);
        Add(new EachFrame(() => late.Alpha = MathF.Floor(sand.Share * Steps) / Steps));
    }
}
