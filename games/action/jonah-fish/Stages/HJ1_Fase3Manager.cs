namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Four colours in any order; a colour that is complete isn't asked for again.</summary>
sealed class HJ1_Fase3Manager() : HJ1_StageManager(Kind.Colours)
{
    const float ChangesEvery = 10;

    public override void InitGame()
    {
        base.InitGame();
        Every(ChangesEvery, ChooseColour);
    }

    protected override void OnFull()
    {
        ChooseColour();
        gameManager.Spawner.allObjectsToSpawn = [.. Shoal.Signed, .. Missing.SelectMany(Shoal.Of), .. Missing.SelectMany(Shoal.Of)];
    }

    void ChooseColour() => Call(Missing.GetRandomItem());
}
