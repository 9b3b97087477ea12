namespace Kelmo.Games.Generics;

/// <summary>
/// On what goes to and fro and hurts: while the hero is near, and the child is <see cref="Led"/>, it stands. So nobody has to guess where it
/// will be after a jump.
/// <code>new SceneObject("Snake") { way, new WaitsForHero(way, () => hero) }</code>
/// </summary>
/// <param name="way">Moves it.</param>
public sealed class WaitsForHero(Component way, Func<SceneObject?> hero) : Component
{
    const float Near = 6;

    protected override void OnFrame() =>
        way.Enabled = !(Led.Now && hero() is SceneObject it && MathF.Abs(it.WorldPosition.X - Object.WorldPosition.X) < Near);
}
