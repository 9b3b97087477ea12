using SkiaSharp;

namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>Whoever is sent away goes out here. It opens for him, and he shuts it softly.</summary>
public sealed class Door : Component
{
    const float Pace = 210, Near = 170;

    static readonly SKColor wood = Mix(Chestnut, Denim, 0.25f), frame = Mix(Mix(Clay, Linen, 0.3f), Denim, 0.3f);

    static readonly Picture closed = Pen.Draw(pen => Furniture.Door(pen, wood)), open = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Svg($"M-92 0V-170Q-92 -270 0 -270T92 -170V0Z"), frame);
        pen.Mark(Shape.Svg($"M-74 0V-166Q-74 -250 0 -250T74 -166V0Z"), Mix(Sun, Linen, 0.45f));
        pen.Mark(Shape.Round(6, -74, 0, -74, -176, -128, -150, -128, 26), wood);
    });

    readonly AudioClip shuts = Sounds.Effect("door-close");
    readonly SceneObject shut = new Prop(closed), ajar = new Prop(open);
    readonly List<SceneObject> leaving = [];

    /// <summary>In its place in the wall.</summary>
    public SceneObject InRoom() => new("Door", at: (Room.DoorX, Room.FloorY), scale: 1.1f, order: -50) { this, shut, ajar };

    /// <summary>Takes somebody who has just been sent away, wherever he stands.</summary>
    public void LetOut(SceneObject guest)
    {
        leaving.Add(guest);
        Vector2 goal = Object.Position - new Vector2(0, 4);
        if (guest.Y > goal.Y) guest.MoveTo(new Vector2(guest.X, goal.Y), 0.4f, Ease.InQuad).Then(() => Walk(guest, goal));       // out of a thought, or off the bed
        else Walk(guest, goal);
    }

    void Walk(SceneObject guest, Vector2 goal) =>
        guest.MoveTo(goal, MathF.Max(0.8f, Vector2.Distance(guest.Position, goal) / Pace), Ease.Linear).Then(() => guest.FadeTo(0, 0.4f).Then(() => Shut(guest)));

    void Shut(SceneObject guest)
    {
        leaving.Remove(guest);
        guest.Destroy();
        if (leaving.Count == 0) shuts.Play(0.25f);
    }

    protected override void OnFrame() => shut.Active = !(ajar.Active = leaving.Any(guest => MathF.Abs(guest.X - Object.X) < Near));
}
