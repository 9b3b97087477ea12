namespace Kelmo.Games.LessonPlatformer;

/// <summary>Knows the way of the running lesson, for whoever needs a place on it: <c>Scenes.Find&lt;Journey&gt;()!.Course</c></summary>
sealed class Journey(Course course) : Component
{
    public Course Course => course;

    /// <summary>The stretch in which something is.</summary>
    public Part PartAt(float x) => course.Parts.LastOrDefault(part => part.From <= x) ?? course.Parts[0];
}
