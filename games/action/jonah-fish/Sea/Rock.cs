namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Sleeps behind the small fish. Now and then it opens an eye, and always when ten of a kind have been found.</summary>
sealed class Rock : Component
{
    const float Sleeps = 8, Looks = 2.2f;

    readonly Image image = new(Pictures.Rock);
    readonly Picture asleep = Pictures.Rock, awake = Pictures.RockAwake;
    float time;

    public void Look() => time = Sleeps;

    protected override void OnCreated() => Object.Add(image);

    protected override void OnFrame()
    {
        time = (time + Time.Delta) % (Sleeps + Looks);
        image.Picture = time < Sleeps ? asleep : awake;
    }
}
