namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Jumps on the balcony after what the child catches.</summary>
public sealed class Servant : Component
{
    const float High = 70, Far = 240, Edge = 380, Seconds = 0.55f;

    readonly FigureView view = new(Cast.DebtorServant with { Mood = Mood.Happy }) { Also = [Gesture.Jump, Gesture.Cheer, Gesture.Oops] };

    Vector2 ground;
    bool isUp;

    /// <summary>On his way to the paper, though never too far in one leap.</summary>
    public void Jump(float x)
    {
        if (isUp) return;
        isUp = true;
        view.FacesLeft = x < Object.X;
        view.Do(Gesture.Jump);
        Object.JumpTo(new(Math.Clamp(Object.X + Math.Clamp(x - Object.X, -Far, Far), -Edge, Edge), ground.Y), High, Seconds, Ease.Linear).Then(() =>
        {
            isUp = false;
            view.Do(Gesture.Idle);
        });
    }

    public void Stumble()
    {
        if (!isUp) view.Do(Gesture.Oops);
    }

    protected override void OnCreated()
    {
        ground = Object.Position;
        Object.Add(view);
    }
}
