namespace Kelmo.Games.Generics;

/// <summary>
/// Makes a button or counter see-through while somebody stands behind it: where a land fills the whole screen, the hero
/// mustn't get lost in its upper rows.
/// <code>clock.Add(new ClearsFor(() => son))</code>
/// </summary>
public sealed class ClearsFor(Func<SceneObject?> whom) : Component
{
    const float Clear = 0.4f, ASecond = 4;

    /// <summary>With less than a fifth of him behind it, he is still seen well.</summary>
    const float Enough = 0.3f;

    SceneObject? found;

    protected override void OnFrame() => Object.Alpha = Smooth.Towards(Object.Alpha, Hides() ? Clear : 1, ASecond * Time.Delta);

    bool Hides()
    {
        if (!found.Alive()) found = whom();                           // to look through all scenes in every frame would cost too much
        if (found?.Find<FigureView>() is not FigureView person) return false;
        Area own = Room.Of(Object), his = Room.Of(person.Object);
        Vector2 apart = Vector2.Abs(own.Middle - his.Middle), near = own.Size / 2 + his.Size * Enough;
        return apart.X < near.X && apart.Y < near.Y;
    }
}
