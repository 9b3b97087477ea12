/*
 * Moves four stars on a flat ellipse, one round in 1.4 seconds; GoRound relies on their being the
 * first children.
 */
namespace Kelmo.Games.CuraDeNaama1;

/// <summary>They go round somebody's head.</summary>
sealed class DizzyStars : SceneObject
{
    const float Wide = 62, High = 15, Seconds = 1.4f;
    const int Count = 4;

    public DizzyStars(Place at, float scale = 1, bool active = true) : base("Stars round the head", at, scale, active)
    {
        for (int i = 0; i < Count; i++) Add(new Prop(Ui.Star, scale: 0.55f));
        Add(new EachFrame(GoRound));
    }

    void GoRound()
    {
        for (int i = 0; i < Count; i++)
        {
            // A quarter turn lies between two of them: at time 0, star 1 is at (0, 15).
            float angle = (float)(Time.Now / Seconds % 1 + i / (float)Count) * MathF.Tau;
            Children[i].Position = new Vector2(Wide * MathF.Cos(angle), High * MathF.Sin(angle));
        }
    }
}
