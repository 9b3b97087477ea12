using System.Runtime.CompilerServices;

namespace Kelmo.Games.Generics;

/// <summary>
/// What is to be gathered looks so in all games: it shines, and hops over its shadow. Only what is seen hops; the collider beside it
/// stays where it is.
/// <code>
/// new SceneObject("Coin", at)
/// {
///     new CircleCollider(0.4f) { IsSolid = false }, new WhenTouched(() => coins.Count++) { Goes = true }, new Gleam(Pictures.Coin, scale: 1 / 72f),
/// }
/// </code>
/// </summary>
public sealed class Gleam : SceneObject
{
    /// <summary>A hundred coins share one picture.</summary>
    static readonly ConditionalWeakTable<Picture, Picture> shining = [], shadows = [];

    public Gleam(Picture thing, float scale = 1) : base("Gleam", scale: scale)
    {
        Add(new Prop(shadows.GetValue(thing, ShadowOf)));
        Add(new SceneObject("Thing") { new Bounces(), new Image(shining.GetValue(thing, Shining)) });
    }

    static Picture Shining(Picture thing) => Pen.Draw(pen =>
    {
        SkiaSharp.SKRect room = thing.Bounds;
        float radius = MathF.Max(room.Width, room.Height) * 0.72f;
        pen.Glow(room.MidX, room.MidY, radius * 1.25f, Sun);
        pen.Mark(Shape.Star(room.MidX, room.MidY, radius, 0.72f, 12), Clear(Milk, 0.75f));
        thing.Draw(pen.Canvas);
    });

    static Picture ShadowOf(Picture thing) => Pen.Draw(pen => pen.Shadow(thing.Bounds.MidX, thing.Bounds.Bottom + Bounces.Height * 0.4f, thing.Bounds.Width * 0.4f));
}

/// <summary>Hops on its place, again and again: take me along. Its place stays as it is, only what is seen hops.</summary>
/// <param name="height">In the units of what it stands in.</param>
/// <param name="seconds">For one hop.</param>
public sealed class Bounces(float height = Bounces.Height, float seconds = 0.95f) : Component
{
    internal const float Height = 16;

    float begin;

    /// <summary>Like a wave along a row, and without any luck: mere looks must not use up the game's.</summary>
    protected override void OnCreated() => begin = Camera.ToScreen(Object.WorldPosition).X / 400;

    protected override void OnFrame() => Object.Nudge = new Vector2(0, height * MathF.Abs(MathF.Sin(MathF.PI * (float)(Time.Now / seconds % 1 - begin))));
}
