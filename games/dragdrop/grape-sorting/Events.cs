using Kelmo.Games.TrabalhadorVinha2;

/// <summary>What the parts of the game tell each other over the dispatcher of <see cref="TV2_GameManager"/>.</summary>
static class TrabalhadoresNaVinha2Events
{
    /// <summary>The card before a level is gone, or a lost level begins anew.</summary>
    public sealed record OnStartLevel;

    /// <summary>This kind is wanted now.</summary>
    public sealed record OnGrapeToCollect(Kind Grape);

    /// <summary>It is time for another wish, where wishes change.</summary>
    public sealed record OnLoadRandomGrape;

    /// <summary>A bunch of this kind came into the vat, and it was wanted when it was picked up.</summary>
    public sealed record OnCorrectDropItem(int Kind);

    /// <summary>A wrong bunch came into the vat, or a good one into the bin.</summary>
    public sealed record OnWrongDropItem;

    public sealed record OnSpoiledGrapeTrash;

    public sealed record OnCorrectDropUpdateText(int GrapeCount, int GrapeTotal);

    public sealed record OnLoseLife(int RemainingLife);

    public sealed record OnLoseAllLife;

    public sealed record OnTimeEnd;

    /// <summary>The first level is done.</summary>
    public sealed record OnSecondLevel;

    /// <summary>The second level is done.</summary>
    public sealed record OnThirdLevel;

    /// <summary>The third level is done.</summary>
    public sealed record OnLoadVictory;

    public sealed record OnRestartGame;

    public sealed record OnCloseGame;

    public sealed record OnCloseMenus;
}
