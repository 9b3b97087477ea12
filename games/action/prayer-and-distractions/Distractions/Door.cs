namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The doorway: whoever is sent away goes out here, into the garden.</summary>
public sealed class Door : Component
{
    const float Pace = 210;

    public SceneObject InRoom() => new("Door", at: (Room.DoorX, Room.FloorY)) { this };

    /// <summary>Takes somebody who has just been sent away, wherever he stands.</summary>
    public void LetOut(SceneObject guest)
    {
        Vector2 goal = Object.Position - new Vector2(0, 4);
        // Out of a thought, or off the sill.
        if (guest.Y > goal.Y) guest.MoveTo(new Vector2(guest.X, goal.Y), 0.4f, Ease.InQuad).Then(() => Walk(guest, goal));
        else Walk(guest, goal);
    }

    static void Walk(SceneObject guest, Vector2 goal) =>
        guest.MoveTo(goal, MathF.Max(0.8f, Vector2.Distance(guest.Position, goal) / Pace), Ease.Linear).Then(() =>
        {
            guest.ScaleTo(guest.Scale.X * 0.5f, 0.8f);
            guest.MoveTo(goal + new Vector2(0, 70), 0.8f, Ease.Linear).Then(() => guest.FadeTo(0, 0.3f).Then(guest.Destroy));
        });
}
