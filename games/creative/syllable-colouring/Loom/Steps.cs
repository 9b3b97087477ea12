namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Goes through one little story at a time: another one takes the place of the last.</summary>
sealed class Steps : Component
{
    public void Begin(IEnumerator<Wait> steps)
    {
        StopRoutines();
        Run(steps);
    }
}
