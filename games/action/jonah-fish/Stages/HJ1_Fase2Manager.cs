namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Big or small, as the sign likes it, until ten of one size are there; then only the other.</summary>
sealed class HJ1_Fase2Manager() : HJ1_StageManager(Kind.Big, Kind.Small)
{
    const float ChangesEvery = 7;

    public override void InitGame()
    {
        base.InitGame();
        Every(ChangesEvery, () => Call(Missing.GetRandomItem()));
    }

    protected override void OnFull() => Call(Missing[0]);
}
