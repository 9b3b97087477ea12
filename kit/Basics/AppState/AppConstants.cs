using Kelmo;
using Kelmo.Utils.Localization;

/// <summary>The program's fixed vocabulary: themes, age groups, languages, addresses and the terms of its messages.</summary>
public static class AppConstants
{
    /// <summary>The theme's number is the number of its week. The names go into stored values and names of scenes.</summary>
    public enum Theme
    {
        none = 0,
        criancao = 1, pecado, nascimento, batismo,
        transformacao = 5, osdiscipulosdejesus, obomsamaritano, ojovemrico,
        paraboladosemeador = 9, mostarda, joioetrigo, filhoprodigo,
        jesuslazaro = 13, jesustempestade, jesusaguas, curacego,
        talentos = 17, sermaomontanha, jesusorar, curaparalitico,
        transfiguracaojesus = 21, reinodoceu, ovelhaperdida, obompastor,
        trabalhadorvinha = 25, videiraramos, paopeixe, banquete,
        impiedoso = 29, pilatos, ressureicao, diluvio,
        babel = 33, sonhosjose, moises, mandamentos,
        jerico = 37, jonas, jordao, sansaodalila,
        davedozeza = 41, eliasceus, naama, ravevod,
        jo = 45, saulo, desconhecido, paulo,
        fundamentos = 49, pedroejoao, proverbios4, grandecomissao,
    }

    /// <summary>The child's age group; 0 is none yet.</summary>
    public enum Age { two_three = 1, four_five, six_seven, eight_nine }

    public static IReadOnlyList<LocalizationLanguage> Languages { get; } =
        [LocalizationLanguage.Portuguese, LocalizationLanguage.English, LocalizationLanguage.Spanish];

    /// <summary>The account service; names of requests are appended.</summary>
    public static string HOST_API_URL => Services.Address("accounts") + "/API/";

    /// <summary>The list of games on the content server.</summary>
    public static string GAMES_JSON_URL => Services.Address("content") + "/games/assets/games/android/config.json";

    public static readonly string WARN_DELETE_ACC = "WarnsNErrors/Warn_DeleteAcc";
    public static readonly string FAIL_TO_LOAD_VIDEO = "WarnsNErrors/Error_VideoLoad";
    public static readonly string FAIL_TO_DOWNLOAD_BUNDLE = "WarnsNErrors/Error_BundleLoad";
    public static readonly string FAIL_TO_SAVE_BUNDLE = "WarnsNErrors/Error_BundleUpdate";
    public static readonly string OFFLINE_WARNING = "WarnsNErrors/Warn_Offline";
    public static readonly string CONTENTS_MISSION_OFFLINE = "WarnsNErrors/Warn_BundleOff";
    public static readonly string MANAGEMENT = "GERENCIAR";
    public static readonly string SERVER_UNDER_MAINTANANCE = "WarnsNErrors/Warn_UnderMaintenance";
    public static readonly string REMOVE_SELECTED_ITEMS = "WarnsNErrors/Warn_RemoveContent";

    /// <summary>From an error's key to the term of its message. A key without a row leads to "unknownerror".</summary>
    public static ErrorTerms ERROR_DICTIONARY { get; } = new()
    {
        { "unknownerror", "WarnsNErrors/Error_Unknown" },
        { "invalid-param", "WarnsNErrors/Error_InvalidParam" },
        { "requesterror-000", "WarnsNErrors/Error_Request000" },
        { "requesterror-002", "WarnsNErrors/Error_Request002" },
        { "requesterror-003", "WarnsNErrors/Error_Request003" },
        { "httperror-400", "WarnsNErrors/Error_Http400" },
        { "httperror-401", "WarnsNErrors/Error_Http401" },
        { "httperror-403", "WarnsNErrors/Error_Http403" },
        { "httperror-404", "WarnsNErrors/Error_Http404" },
        { "httperror-500", "WarnsNErrors/Error_Http500" },
        { "httperror-501", "WarnsNErrors/Error_Http501" },
        { "invalid-user", "WarnsNErrors/Error_InvalidUser" },
        { "invalid-email-password", "WarnsNErrors/Error_InvalidEmailPassword" },
        { "invalid-email", "WarnsNErrors/Error_InvalidEmail" },
        { "empty-field", "WarnsNErrors/Error_EmptyField" },
        { "empty-email", "WarnsNErrors/Error_EmptyEmail" },
        { "invalid-partner", "WarnsNErrors/Error_InvalidPartner" },
        { "username-exist", "WarnsNErrors/Error_UserExist" },
        { "email-exist", "WarnsNErrors/Error_EmailExist" },
        { "email-sent", "WarnsNErrors/Warn_EmailVerification" },
        { "creation-error", "WarnsNErrors/Error_EmailExist" },
    };
}
