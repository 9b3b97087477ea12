using Managers;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// Knows the way of the running lesson, for whoever needs a place on it, the next step, or what is in the way: <c>Scenes.Find&lt;Journey&gt;()!.Course</c>
/// </summary>
sealed class Journey(Course course, SceneObject kiro) : Component
{
    bool wasUnderRoof;

    public Course Course => course;

    public Guide Guide => field ??= new(this);

    public Dangers Dangers => field ??= new(course.Map, kiro);

    /// <summary>Kiro is in a hall, a cave, a ship or a fish.</summary>
    public bool IsUnderRoof => Looks.HasRoof(course.Map.StretchAt((int)kiro.X).Vista);

    /// <summary>The stretch in which something is.</summary>
    public Part PartAt(float x) => course.Parts.LastOrDefault(part => part.From <= x) ?? course.Parts[0];

    protected override void OnFirstFrame() => wasUnderRoof = IsUnderRoof;

    protected override void OnFrame()
    {
        if (IsUnderRoof == wasUnderRoof) return;
        wasUnderRoof = !wasUnderRoof;
        MusicHandler.instance?.AmbienceMusic();
    }
}
