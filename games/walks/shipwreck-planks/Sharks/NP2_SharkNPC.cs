namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>Swims the same circuit for ever, through the gaps before and after a letter. Who touches it falls.</summary>
sealed class NP2_SharkNPC(Vector2[] myPath) : Shark
{
    public const float Reach = 0.4f * Wreck.Unit;

    protected override float Pace => 3.2f;

    public void StartShark() => Run(CircleAfterAWhile());

    protected override void OnCreated() => myVector = [.. myPath.Select(point => point * Wreck.Unit)];

    protected override void OnFrame()
    {
        if (Vector2.Distance(Object.WorldPosition, Paul.Object.WorldPosition) < Reach) Paul.Drowning(shouldMove: true);
    }
}
