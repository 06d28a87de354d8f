/** Statements in the forms of banks, with made-up payments. */
export interface StatementForm {
  bank: string;
  currency?: string;
  charset?: string;
  file: string;
  /** Day, amount, name of the other side, purpose. */
  payments: string[];
  /** Rows that are no payments. */
  others?: number;
  /** Rows that are left out and named. */
  unreadable?: string[];
  /** Only a person can tell what goes out. */
  isDoubtful?: boolean;
}

export const statementForms: StatementForm[] = [
  {
    bank: 'DE, numbers alone as purposes',
    file: `Buchungstag;Buchungstext;Name;Verwendungszweck;Betrag
18.03.2026;Lastschrift;Hosting GmbH;R0019284711;-33,87
19.03.2026;Lastschrift;Druckerei GmbH;2026/118;-45,20`,
    payments: ['2026-03-18 -33.87 Hosting GmbH: R0019284711', '2026-03-19 -45.2 Druckerei GmbH: 2026/118'],
  },
  {
    bank: 'AT Raiffeisen, no header',
    file: `18.03.2026;"Zahlungsempfänger: Hosting GmbH Verwendungszweck: RE 7 IBAN Zahlungsempfänger: AT611904300234573201";18.03.2026;-33,87;EUR;18.03.2026 10:11:12:123
19.03.2026;"Auftraggeber: ACME GmbH Zahlungsreferenz: RE 2026-1 IBAN Auftraggeber: AT611904300234573202";19.03.2026;200,00;EUR;19.03.2026 10:11:12:123
20.03.2026;"HOFER DANKT  0527  K2   18.03. 17:20";20.03.2026;-9,00;EUR;20.03.2026 10:11:12:123`,
    payments: [
      '2026-03-18 -33.87 Hosting GmbH: Zahlungsempfänger: Hosting GmbH Verwendungszweck: RE 7 IBAN Zahlungsempfänger: AT611904300234573201',
      '2026-03-19 200 ACME GmbH: Auftraggeber: ACME GmbH Zahlungsreferenz: RE 2026-1 IBAN Auftraggeber: AT611904300234573202',
      '2026-03-20 -9 : HOFER DANKT 0527 K2 18.03. 17:20',
    ],
  },
  {
    bank: 'AT Bank Austria',
    file: `Buchungsdatum;Valutadatum;Buchungstext;Interne Notiz;Währung;Betrag;Belegdaten;Belegnummer;Auftraggebername;Auftraggeberkonto;Auftraggeber BLZ;Empfängername;Empfängerkonto;Empfänger BLZ;Zahlungsgrund
18.03.2026;18.03.2026;SEPA-Überweisung;;EUR;-33,87;;;Ada Beispiel;AT111200000000000001;12000;Hosting GmbH;AT611904300234573201;19043;RE 7
19.03.2026;19.03.2026;GUTSCHRIFT;;EUR;200,00;;;ACME GmbH;AT611904300234573202;19043;Ada Beispiel;AT111200000000000001;12000;RE 2026-1`,
    payments: ['2026-03-18 -33.87 Hosting GmbH: RE 7', '2026-03-19 200 ACME GmbH: RE 2026-1'],
  },
  {
    bank: 'BE BNP Paribas Fortis',
    file: `Volgnummer;Uitvoeringsdatum;Valutadatum;Bedrag;Valuta rekening;Rekeningnummer;Type verrichting;Tegenpartij;Naam van de tegenpartij;Mededeling;Details;Status;Reden van weigering
2026-0002;20/03/2026;20/03/2026;-45,20;EUR;BE68539007547034;Domiciliëring;BE71096123456769;Hosting NV;Factuur 7;DOMICILIERING HOSTING NV;Geaccepteerd;
2026-0001;19/03/2026;19/03/2026;-10,00;EUR;BE68539007547034;Overschrijving;BE71096123456769;Drukkerij NV;Factuur 8;OVERSCHRIJVING;Geweigerd;Saldo ontoereikend`,
    payments: ['2026-03-20 -45.2 Hosting NV: Factuur 7'],
    others: 1,
  },
  {
    bank: 'BE KBC',
    file: `Rekeningnummer;Rubrieknaam;Naam;Munt;Afschriftnummer;Datum;Omschrijving;Valuta;Bedrag;Saldo;credit;debet;rekeningnummer tegenpartij;BIC tegenpartij;Naam tegenpartij;Adres tegenpartij;gestructureerde mededeling;Vrije mededeling
BE68539007547034;;ADA BEISPIEL;EUR;2026003;20/03/2026;DOMICILIERING HOSTING NV;20/03/2026;-45,20;1189,36;;-45,20;BE71096123456769;GKCCBEBB;HOSTING NV;;;Factuur 7
BE68539007547034;;ADA BEISPIEL;EUR;2026003;09/03/2026;OVERSCHRIJVING VAN ACME NV;09/03/2026;2000,00;1234,56;2000,00;;BE71096123456769;GKCCBEBB;ACME NV;;***090/9337/55493***;`,
    payments: ['2026-03-20 -45.2 HOSTING NV: Factuur 7', '2026-03-09 2000 ACME NV: OVERSCHRIJVING VAN ACME NV'],
  },
  {
    bank: 'BE Belfius, French',
    charset: 'windows-1252',
    file: `Date de comptabilisation à partir de;01/03/2026
Date de comptabilisation jusqu'au;31/03/2026
Montant à partir de;
Montant jusqu'à;
Nom contrepartie contient;
Dernier solde;1.189,36 EUR
;
Compte;Date de comptabilisation;Numéro d'extrait;Numéro de transaction;Compte contrepartie;Nom contrepartie contient;Rue et numéro;Code postal et localité;Transaction;Date valeur;Montant;Devise;BIC;Code pays;Communications
BE68 5390 0754 7034;20/03/2026;00003;1;BE71 0961 2345 6769;Hosting SA;;;DOMICILIATION EUROPEENNE;20/03/2026;-45,20;EUR;GKCCBEBB;BE;Facture 7
BE68 5390 0754 7034;09/03/2026;00003;2;BE71 0961 2345 6769;Acme SA;;;VIREMENT DE ACME SA;09/03/2026;2000,00;EUR;GKCCBEBB;BE;Facture 2026-1`,
    payments: ['2026-03-20 -45.2 Hosting SA: Facture 7', '2026-03-09 2000 Acme SA: Facture 2026-1'],
  },
  {
    bank: 'BE ING',
    file: `Rekeningnummer;Naam van de rekening;Rekening tegenpartij;Omzetnummer;Boekingsdatum;Valutadatum;Bedrag;Munteenheid;Omschrijving;Detail van de omzet;Bericht
BE68539007547034;Beispiel Ada;BE71096123456769;00012;20/03/2026;20/03/2026;-45,20;EUR;Europese domiciliëring Hosting NV;Factuur 7;
BE68539007547034;Beispiel Ada;BE71096123456769;00011;09/03/2026;09/03/2026;2000,00;EUR;Overschrijving van Acme NV;Factuur 2026-1;`,
    payments: [
      '2026-03-20 -45.2 : Europese domiciliëring Hosting NV Factuur 7',
      '2026-03-09 2000 : Overschrijving van Acme NV Factuur 2026-1',
    ],
  },
  {
    bank: 'BR Inter',
    currency: 'BRL',
    file: ` Extrato Conta Corrente
Conta ;123456789
Período ;01/03/2026 a 31/03/2026
Saldo: ;1.189,36

Data Lançamento;Histórico;Descrição;Valor;Saldo
20/03/2026;Pix enviado;Hospedagem Ltda;-45,20;1.189,36
09/03/2026;Pix recebido;Acme Ltda;2.000,00;1.234,56`,
    payments: ['2026-03-20 -45.2 : Hospedagem Ltda Pix enviado', '2026-03-09 2000 : Acme Ltda Pix recebido'],
  },
  {
    bank: 'BR Banco do Brasil',
    currency: 'BRL',
    charset: 'windows-1252',
    file: `"Data","Dependencia Origem","Histórico","Data do Balancete","Número do documento","Valor",
"02/28/2026","","Saldo Anterior","","0","1000.00",
"03/20/2026","0000-0","Pix - Enviado HOSPEDAGEM","","12345","-45.20",
"03/31/2026","","S A L D O","","0","954.80",`,
    payments: ['2026-03-20 -45.2 : Pix - Enviado HOSPEDAGEM'],
    others: 2,
  },
  {
    bank: 'CA RBC, a column for each currency',
    currency: 'CAD',
    file: `"Account Type","Account Number","Transaction Date","Cheque Number","Description 1","Description 2","CAD$","USD$"
Chequing,01234-5678901,3/20/2026,,"C-IDP PURCHASE","CORNER GROCER",-45.20,
Chequing,01234-5678901,3/9/2026,,"PAYROLL DEPOSIT","EXAMPLE STUDIO",2000.00,`,
    payments: ['2026-03-20 -45.2 : C-IDP PURCHASE CORNER GROCER', '2026-03-09 2000 : PAYROLL DEPOSIT EXAMPLE STUDIO'],
  },
  {
    bank: 'CA TD, no header, two columns',
    currency: 'CAD',
    file: `03/20/2026,HOSTING.CA,45.20,,1189.36
03/09/2026,ACME PAYROLL,,2000.00,1234.56
03/08/2026,PRINTER.CA,10.00,,-765.44`,
    payments: ['2026-03-20 -45.2 : HOSTING.CA', '2026-03-09 2000 : ACME PAYROLL', '2026-03-08 -10 : PRINTER.CA'],
  },
  {
    bank: 'CA Desjardins, no header',
    currency: 'CAD',
    file: `"Desjardins","123456","EOP","2026/03/20",00001,"HOSTING INC",,45.20,,,,,,1189.36
"Desjardins","123456","EOP","2026/03/09",00002,"PAIE ACME",,,2000.00,,,,,1234.56`,
    payments: ['2026-03-20 -45.2 : HOSTING INC', '2026-03-09 2000 : PAIE ACME'],
  },
  {
    bank: 'CH UBS',
    currency: 'CHF',
    file: `Kontonummer:;0234 00103914.40;
IBAN:;CH62 0023 4234 1039 1440 G;
Von:;2026-03-01;
Bis:;2026-03-31;
Anfangssaldo:;5000.00;
Schlusssaldo:;5135.60;
Bewertet in:;CHF;
Anzahl Transaktionen in diesem Zeitraum:;2;

Abschlussdatum;Abschlusszeit;Buchungsdatum;Valutadatum;Währung;Belastung;Gutschrift;Einzelbetrag;Saldo;Transaktions-Nr.;Beschreibung1;Beschreibung2;Beschreibung3;Fussnoten
2026-03-20;10:11:12;2026-03-20;2026-03-20;CHF;-64.40;;;5135.60;9979360TI2115087;"Hosting AG;8001 Zürich";"Zahlung Debitkarte";"Transaktions-Nr. 9979360TI2115087";
2026-03-09;;2026-03-09;2026-03-09;CHF;;200.00;;5200.00;3456789ZT1234567;"ACME AG;Bahnhofstrasse 1;8001 Zürich";"Gutschrift";"Zahlungsgrund: RE 2026-1";`,
    payments: [
      '2026-03-20 -64.4 Hosting AG: Hosting AG;8001 Zürich Zahlung Debitkarte Transaktions-Nr. 9979360TI2115087',
      '2026-03-09 200 ACME AG: ACME AG;Bahnhofstrasse 1;8001 Zürich Gutschrift Zahlungsgrund: RE 2026-1',
    ],
  },
  {
    bank: 'CH PostFinance',
    currency: 'CHF',
    file: `Datum von:;="01.03.2026"
Datum bis:;="31.03.2026"
Buchungsart:;="Alle Buchungen"
Konto:;="CH6209000000123456789"
Währung:;="CHF"

Datum;Bewegungstyp;Avisierungstext;Gutschrift in CHF;Lastschrift in CHF;Label;Kategorie
20.03.2026;Buchung;"KAUF/DIENSTLEISTUNG VOM 19.03.2026 HOSTING AG ZÜRICH";;-64.40;;Sonstiges
09.03.2026;Gutschrift;"GUTSCHRIFT ABSENDER: ACME AG MITTEILUNGEN: RE 2026-1";200;;;Einkommen

Disclaimer:
Dies ist kein durch PostFinance AG erstelltes Dokument.`,
    payments: [
      '2026-03-20 -64.4 : KAUF/DIENSTLEISTUNG VOM 19.03.2026 HOSTING AG ZÜRICH',
      '2026-03-09 200 ACME AG: GUTSCHRIFT ABSENDER: ACME AG MITTEILUNGEN: RE 2026-1',
    ],
  },
  {
    bank: 'CH ZKB, with the parts of what was paid together',
    currency: 'CHF',
    file: `"Datum";"Buchungstext";"Whg";"Betrag Detail";"ZKB-Referenz";"Referenznummer";"Belastung CHF";"Gutschrift CHF";"Valuta";"Saldo CHF";"Zahlungszweck";"Details"
"20.03.2026";"Belastungen eBanking (2)";"";"";"L1";"";"164.40";"";"20.03.2026";"5135.60";"";""
"";"Hosting AG";"CHF";"64.40";"";"";"";"";"";"";"RE 7";"8001 Zürich"
"";"Druckerei AG";"CHF";"100.00";"";"";"";"";"";"";"RE 8";"8001 Zürich"
"09.03.2026";"Gutschrift Auftraggeber: ACME AG";"";"";"Z2";"";"";"200.00";"09.03.2026";"5300.00";"RE 2026-1";""`,
    payments: [
      '2026-03-20 -164.4 : Belastungen eBanking (2)',
      '2026-03-09 200 ACME AG: RE 2026-1 Gutschrift Auftraggeber: ACME AG',
    ],
  },
  {
    bank: 'CH Swisscard',
    currency: 'CHF',
    file: `Transaction date,Description,Merchant,Card number,Currency,Amount,Foreign Currency,Amount in foreign currency,Debit/Credit,Status,Merchant Category,Registered Category
20.03.2026,"HOSTING INC, DUBLIN",Hosting Inc,XXXX1234,CHF,64.40,EUR,66.00,Debit,Posted,Software,Software
15.03.2026,"RETOURE SHOP AG",Shop AG,XXXX1234,CHF,-20.00,,,Credit,Posted,Shopping,Shopping`,
    payments: ['2026-03-20 -64.4 Hosting Inc: HOSTING INC, DUBLIN', '2026-03-15 20 Shop AG: RETOURE SHOP AG'],
  },
  {
    bank: 'CH neon',
    currency: 'CHF',
    file: `"Date";"Amount";"Original amount";"Original currency";"Exchange rate";"Description";"Subject";"Category";"Tags";"Wise";"Spaces"
"2026-03-20";"-64.40";"-66.00";"EUR";"0.9757";"Hosting Inc";"";"shopping";"";"no";"no"
"2026-03-09";"200.00";"";"";"";"ACME AG";"RE 2026-1";"income";"";"no";"no"`,
    payments: ['2026-03-20 -64.4 : Hosting Inc', '2026-03-09 200 : ACME AG RE 2026-1'],
  },
  {
    bank: 'CZ Česká spořitelna',
    currency: 'CZK',
    charset: 'windows-1250',
    file: `"Číslo účtu";"Datum zaúčtování";"Částka";"Měna";"Zůstatek";"Název účtu protiúčtu";"Číslo protiúčtu";"Zpráva pro příjemce";"Poznámka";"Typ transakce"
"123456789/0800";"20.03.2026";"-1 129,00";"CZK";"42 959,80";"Hostování s.r.o.";"2001234567/2010";"Faktura 7";"";"Příkaz k úhradě"
"123456789/0800";"09.03.2026";"38 450,00";"CZK";"43 088,80";"Příklad s.r.o.";"2001234567/2011";"Faktura 2026-1";"";"Příchozí úhrada"`,
    payments: ['2026-03-20 -1129 Hostování s.r.o.: Faktura 7', '2026-03-09 38450 Příklad s.r.o.: Faktura 2026-1'],
  },
  {
    bank: 'CZ Raiffeisenbank',
    currency: 'CZK',
    charset: 'windows-1250',
    file: `Datum provedení;Datum zaúčtování;Číslo účtu;Název účtu;Kategorie transakce;Číslo protiúčtu;Název protiúčtu;Typ transakce;Zpráva;Poznámka;VS;KS;SS;Zaúčtovaná částka;Měna účtu;Původní částka a měna;Původní částka a měna;Poplatek;Id transakce
20.03.2026;"20.03.2026";"123456789/5500";"Ada Příkladová";"Platba";"123456789/1234";"Hostování s.r.o.";"Jednorázová platba";"Faktura 7";" ";"";"";"";"-1 129,00";"CZK";"-45,00";"EUR";"";3228446118
09.03.2026;"09.03.2026";"123456789/5500";"Ada Příkladová";"Platba";"123456789/1235";"Příklad s.r.o.";"Příchozí platba";"Faktura 2026-1";" ";"";"";"";"2 000,00";"CZK";"";"";"";3228446119`,
    payments: ['2026-03-20 -1129 Hostování s.r.o.: Faktura 7', '2026-03-09 2000 Příklad s.r.o.: Faktura 2026-1'],
  },
  {
    bank: 'CZ Fio',
    currency: 'CZK',
    file: `accountId;"2800000001"
bankId;"2010"
currency;"CZK"
iban;"CZ0820100000002800000001"
openingBalance;"1000,00"
closingBalance;"2871,00"
dateStart;"01.03.2026"
dateEnd;"31.03.2026"

ID pohybu;Datum;Objem;Měna;Protiúčet;Název protiúčtu;Kód banky;Název banky;KS;VS;SS;Uživatelská identifikace;Zpráva pro příjemce;Typ;Provedl;Upřesnění;Komentář;BIC;ID pokynu
26000000001;20.03.2026;-129,00;CZK;2001234567;Hostování s.r.o.;2010;Fio banka;;7;;Hostování;Faktura 7;Bezhotovostní platba;Ada;;;;17000000001
26000000002;09.03.2026;2000,00;CZK;2001234568;Příklad s.r.o.;2010;Fio banka;;8;;Příklad;Faktura 2026-1;Bezhotovostní příjem;;;;;17000000002`,
    payments: ['2026-03-20 -129 Hostování s.r.o.: Faktura 7', '2026-03-09 2000 Příklad s.r.o.: Faktura 2026-1'],
  },
  {
    bank: 'CZ Air Bank',
    currency: 'CZK',
    file: `Datum provedení;Směr úhrady;Typ úhrady;Kategorie plateb;Měna účtu;Částka v měně účtu;Poplatek v měně účtu;Původní měna úhrady;Původní částka úhrady;Název protistrany;Číslo účtu protistrany;Název účtu protistrany;Variabilní symbol;Konstantní symbol;Specifický symbol;Zdrojová obálka;Poznámka pro mne;Zpráva pro příjemce;Poznámka k úhradě;Název karty;Číslo karty;Držitel karty;Úhrada mobilem;Obchodní místo
20/03/2026;Odchozí;Platba kartou;;CZK;-1129,00;0,00;EUR;-45,00;;;;;;;;;;HOSTING INC;Karta;516844******1234;ADA BEISPIEL;Ne;HOSTING INC
09/03/2026;Příchozí;Příchozí úhrada;;CZK;2000,00;0,00;CZK;2000,00;Příklad s.r.o.;123/3030;Příklad s.r.o.;8;;;;;Faktura 2026-1;;;;;;`,
    payments: ['2026-03-20 -1129 HOSTING INC: HOSTING INC', '2026-03-09 2000 Příklad s.r.o.: Faktura 2026-1'],
  },
  {
    bank: 'DE Sparkasse, card',
    file: `"Umsatz getätigt von";"Belegdatum";"Buchungsdatum";"Originalbetrag";"Originalwährung";"Umrechnungskurs";"Buchungsbetrag";"Buchungswährung";"Transaktionsbeschreibung";"Transaktionsbeschreibung Zusatz";"Buchungsreferenz";"Gebührenschlüssel"
"51_5 4400 7700";"04.03.26";"05.03.26";"-50,00";"USD";"1,08";"-46,20";"EUR";"HOSTING INC";"";"05100000000";""
"51_5 4400 7700";"04.03.26";"05.03.26";"-5,00";"EUR";"1,00";"-5,00";"EUR";"CAFE BERLIN";"";"05100000001";""`,
    payments: ['2026-03-05 -46.2 : HOSTING INC', '2026-03-05 -5 : CAFE BERLIN'],
  },
  {
    bank: 'DE DKB',
    file: `"Girokonto";"DE89370400440532013000"
"Zeitraum:";"01.03.2026 - 31.03.2026"
"Kontostand vom 31.03.2026:";"1.234,56 €"
""
"Buchungsdatum";"Wertstellung";"Status";"Zahlungspflichtige*r";"Zahlungsempfänger*in";"Verwendungszweck";"Umsatztyp";"IBAN";"Betrag (€)";"Gläubiger-ID";"Mandatsreferenz";"Kundenreferenz"
"21.03.26";"";"Vorgemerkt";"Ada Beispiel";"Café Nord";"VISA Debitkartenumsatz";"Ausgang";"";"-6,75";"";"";""
"20.03.26";"20.03.26";"Gebucht";"Ada Beispiel";"Hosting GmbH";"RE 7";"Ausgang";"DE98765432109876543210";"-45,2";"";"";""
"09.03.26";"09.03.26";"Gebucht";"ACME GMBH";"Ada Beispiel";"RE 2026-1";"Eingang";"DE11111111111111111111";"2000";"";"";""`,
    payments: [
      '2026-03-21 -6.75 Café Nord: VISA Debitkartenumsatz',
      '2026-03-20 -45.2 Hosting GmbH: RE 7',
      '2026-03-09 2000 ACME GMBH: RE 2026-1',
    ],
  },
  {
    bank: 'DE comdirect',
    charset: 'windows-1252',
    file: `;
"Umsätze Girokonto";"Zeitraum: 30 Tage";
"Neuer Kontostand";"1.189,36 EUR";

"Buchungstag";"Wertstellung (Valuta)";"Vorgang";"Buchungstext";"Umsatz in EUR";
"offen";"21.03.2026";"Kartenverfügung";"Buchungstext: CAFE NORD Ref. 1";"-6,75";
"20.03.2026";"20.03.2026";"Lastschrift / Belastung";"Auftraggeber: Stadtwerke Köln Buchungstext: Strom 03/2026 Ref. ABC123";"-45,20";
"09.03.2026";"09.03.2026";"Übertrag / Überweisung";"Auftraggeber: ACME GmbH Buchungstext: RE 2026-1 Ref. DEF456";"2.000,00";

"Alter Kontostand";"-758,69 EUR";`,
    payments: [
      '2026-03-21 -6.75 : Buchungstext: CAFE NORD Ref. 1',
      '2026-03-20 -45.2 Stadtwerke Köln: Auftraggeber: Stadtwerke Köln Buchungstext: Strom 03/2026 Ref. ABC123',
      '2026-03-09 2000 ACME GmbH: Auftraggeber: ACME GmbH Buchungstext: RE 2026-1 Ref. DEF456',
    ],
    others: 1,
  },
  {
    bank: 'DE Deutsche Bank, Postbank',
    file: `Umsätze;;;;
Konto:;Girokonto 123 4567890 00;;;
Letzter Kontostand:;1.234,56;EUR;;
Buchungstag;Wert;Umsatzart;Begünstigter / Auftraggeber;Verwendungszweck;IBAN / Kontonummer;BIC;Kundenreferenz;Mandatsreferenz;Gläubiger ID;Fremde Gebühren;Betrag;Abweichender Empfänger;Anzahl der Aufträge;Anzahl der Schecks;Soll;Haben;Währung
20.3.2026;20.3.2026;SEPA-Lastschrift;Hosting GmbH;RE 7;DE98765432109876543210;;;M-1;DE98ZZZ0;;;;;;-45,20;;EUR
9.3.2026;9.3.2026;SEPA-Überweisung;ACME GMBH;RE 2026-1;DE11111111111111111111;;;;;;;;;;;2.000,00;EUR
Kontostand;31.3.2026;;;3.189,36;EUR`,
    payments: ['2026-03-20 -45.2 Hosting GmbH: RE 7', '2026-03-09 2000 ACME GMBH: RE 2026-1'],
    others: 1,
  },
  {
    bank: 'DE Volksbank and Sparda-Bank, S and H',
    charset: 'windows-1252',
    file: `"Sparda-Bank";;;;;;;;;;;;
;;;;;;;;;;;;
"Umsatzanzeige";;;;;;;;;;;;
"BLZ:";"12096597";;"Datum:";"31.03.2026";;;;;;;;
"Konto:";"1234567";;"Uhrzeit:";"10:00:00";;;;;;;;
"Abfrage von:";"Ada Beispiel";;"Kontoinhaber:";"Ada Beispiel";;;;;;;;
;;;;;;;;;;;;
"Zeitraum:";;"von:";"01.03.2026";"bis:";"31.03.2026";;;;;;;
;;;;;;;;;;;;
"Buchungstag";"Valuta";"Auftraggeber/Zahlungsempfänger";"Empfänger/Zahlungspflichtiger";"Konto-Nr.";"IBAN";"BLZ";"BIC";"Vorgang/Verwendungszweck";"Kundenreferenz";"Währung";"Umsatz";" "
"20.03.2026";"20.03.2026";"Ada Beispiel";"Hosting GmbH";;"DE98765432109876543210";;"GENODEF2";"LASTSCHRIFT RE 7";;"EUR";"45,20";"S"
"09.03.2026";"09.03.2026";"Ada Beispiel";"ACME GMBH";;"DE11111111111111111111";;"GENODEF3";"GUTSCHRIFT RE 2026-1";;"EUR";"2.000,00";"H"
;;;;;;;;;;;;
"01.03.2026";;;;;;;;;"Anfangssaldo";"EUR";"1.000,00";"H"
"31.03.2026";;;;;;;;;"Endsaldo";"EUR";"2.954,80";"H"`,
    payments: ['2026-03-20 -45.2 Hosting GmbH: LASTSCHRIFT RE 7', '2026-03-09 2000 ACME GMBH: GUTSCHRIFT RE 2026-1'],
    others: 2,
  },
  {
    bank: 'DE N26',
    file: `"Booking Date","Value Date","Partner Name","Partner Iban",Type,"Payment Reference","Account Name","Amount (EUR)","Original Amount","Original Currency","Exchange Rate"
2026-03-05,2026-03-05,"ACME GmbH",DE02120300000000202051,Income,"RE 2026-1","Main Account",1250.00,,,
2026-03-06,2026-03-06,"Hosting Inc",,Presentment,"","Main Account",-75.50,-82.00,USD,1.0861`,
    payments: ['2026-03-05 1250 ACME GmbH: RE 2026-1', '2026-03-06 -75.5 Hosting Inc: '],
  },
  {
    bank: 'DE HypoVereinsbank',
    charset: 'utf-16le',
    file: `Kontonummer;Buchungsdatum;Valuta;Empfaenger 1;Empfaenger 2;Verwendungszweck;Betrag;Waehrung
0012345678;20.03.2026;20.03.2026;Hosting GmbH;;RE 7 SEPA-Lastschrift;-45,20;EUR
0012345678;09.03.2026;09.03.2026;Müller;;RE 2026-1;2.000,00;EUR`,
    payments: ['2026-03-20 -45.2 Hosting GmbH: RE 7 SEPA-Lastschrift', '2026-03-09 2000 Müller: RE 2026-1'],
  },
  {
    bank: 'DE GLS, older',
    file: `Kontonummer;Buchungstag;Wertstellung;Auftraggeber/Empfänger;Buchungstext;VWZ1;VWZ2;VWZ3;VWZ4;Betrag;Kontostand;Währung
1234567890;20.03.2026;20.03.2026;Hosting GmbH;SEPA-Basislastschrift;Kunde 17;Rechnung RE-7;;;-98,76;1.234,56;EUR
1234567890;19.03.2026;19.03.2026;Ada Nord;Dauerauftrag;Miete;März;;;-900,00;1.333,32;EUR`,
    payments: ['2026-03-20 -98.76 Hosting GmbH: Kunde 17 Rechnung RE-7', '2026-03-19 -900 Ada Nord: Miete März'],
  },
  {
    bank: 'DE 1822direkt, an amount called "Soll/Haben"',
    file: `Kontonummer;Datum/Zeit;Buchungstag;Wertstellung;Soll/Haben;Buchungsschlüssel;Buchungsart;Empfänger/Auftraggeber Name;Empfänger/Auftraggeber IBAN;Empfänger/Auftraggeber BIC;Glaeubiger-ID;Mandatsreferenz;Mandatsdatum;Vwz.0;Vwz.1;Vwz.2;End-to-End-Identifikation
1234567890;20.03.2026 10:15;20.03.2026;20.03.2026;-45,20;992;Lastschrift;Hosting GmbH;DE98765432109876543210;GENODEF2;;;;RE 7;;;
1234567890;09.03.2026 09:00;09.03.2026;09.03.2026;2.000,00;152;Gutschrift;ACME GMBH;DE11111111111111111111;GENODEF3;;;;RE 2026-1;;;`,
    payments: ['2026-03-20 -45.2 Hosting GmbH: RE 7', '2026-03-09 2000 ACME GMBH: RE 2026-1'],
  },
  {
    bank: 'DE SumUp',
    file: `Datum der Transaktion,Transaktions-ID,Art der Transaktion,Referenz,Zahlungsreferenz,Status,Rechnungsbetrag ausgehend,Rechnungsbetrag eingehend,Währung der Karte,Zahlungsbetrag ausgehend,Zahlungsbetrag eingehend,Zahlungswährung,Wechselkurs,Gebühr,Verfügbares Guthaben
"20.03.26, 13:56",CONPWBBZPL,Ausgehende Banküberweisung,Hosting GmbH DE35500105174283248935,RE 7,Genehmigt,45.20,0.00,EUR,45.20,0.00,EUR,1.00,0.00,890.12
"19.03.26, 13:56",CONPWBBZPM,Kartenzahlung,Café Nord,,Abgelehnt,5.00,0.00,EUR,5.00,0.00,EUR,1.00,0.00,890.12
"15.03.26, 09:19",C9B7E6PMEQ,Eingehende Banküberweisung,Ada Nord DE11500105173122451822,RE 2026-1,Genehmigt,0.00,40.00,EUR,0.00,40.00,EUR,1.00,0.00,1050.00`,
    payments: [
      '2026-03-20 -45.2 : RE 7 Ausgehende Banküberweisung Hosting GmbH DE35500105174283248935',
      '2026-03-15 40 : RE 2026-1 Eingehende Banküberweisung Ada Nord DE11500105173122451822',
    ],
    others: 1,
  },
  {
    bank: 'DE PayPal',
    file: `"Datum","Uhrzeit","Zeitzone","Name","Typ","Status","Währung","Brutto","Entgelt","Netto","Absender E-Mail-Adresse","Empfänger E-Mail-Adresse","Transaktionscode","Artikelbezeichnung","Rechnungsnummer","Guthaben"
"05.03.2026","10:22:11","CET","ACME GmbH","Zahlung","Abgeschlossen","EUR","1.286,60","-36,60","1.250,00","buyer@example.com","shop@example.com","1AB23456CD789012E","RE 2026-1","2026-1","1.250,00"
"06.03.2026","08:00:00","CET","Hosting Inc","Zahlung","Abgeschlossen","EUR","-75,50","0,00","-75,50","shop@example.com","billing@example.com","9ZZ00000000000000","Server","","1.174,50"
"06.03.2026","08:00:00","CET","Hosting Inc","Zahlung","Abgeschlossen","USD","-20,00","0,00","-20,00","shop@example.com","billing@example.com","9ZZ00000000000001","Domain","","0,00"`,
    payments: ['2026-03-05 1286.6 ACME GmbH: RE 2026-1', '2026-03-06 -75.5 Hosting Inc: Server'],
    unreadable: ['currency -20 USD'],
  },
  {
    bank: 'DE American Express',
    file: `Datum,Beschreibung,Karteninhaber,Konto #,Betrag
20/03/2026,HOSTING GMBH BERLIN,ADA BEISPIEL,-41005,"45,20"
19/03/2026,CAFE NORD,ADA BEISPIEL,-41005,"6,75"
15/03/2026,ZAHLUNG ERHALTEN. BESTEN DANK.,ADA BEISPIEL,-41005,"-500,00"`,
    payments: [
      '2026-03-20 45.2 : HOSTING GMBH BERLIN',
      '2026-03-19 6.75 : CAFE NORD',
      '2026-03-15 -500 : ZAHLUNG ERHALTEN. BESTEN DANK.',
    ],
    isDoubtful: true,
  },
  {
    bank: 'DE Tomorrow',
    file: `booking_date;valuta_date;amount;currency;description;recipient;sender;type
2026-03-20;2026-03-20;-45.20;EUR;RE 7;Hosting GmbH;Ada Beispiel;direct_debit
2026-03-09;2026-03-09;2000.00;EUR;RE 2026-1;Ada Beispiel;ACME GmbH;transfer`,
    payments: ['2026-03-20 -45.2 Hosting GmbH: RE 7', '2026-03-09 2000 ACME GmbH: RE 2026-1'],
  },
  {
    bank: 'DK Danske Bank',
    currency: 'DKK',
    charset: 'windows-1252',
    file: `"Dato";"Kategori";"Underkategori";"Tekst";"Beløb";"Saldo";"Status";"Afstemt"
"20.03.2026";"Kontor";"Software";"Hosting ApS";"-45,20";"1.189,36";"Udført";"Nej"
"21.03.2026";"Kontor";"Software";"Trykkeri ApS";"-10,00";"1.179,36";"Afvist";"Nej"
"09.03.2026";"Indkomst";"Løn";"Acme ApS";"2.000,00";"1.234,56";"Udført";"Nej"`,
    payments: ['2026-03-20 -45.2 : Hosting ApS', '2026-03-09 2000 : Acme ApS'],
    others: 1,
  },
  {
    bank: 'EE Swedbank',
    file: `"Kliendi konto";"Reatüüp";"Kuupäev";"Saaja/Maksja";"Selgitus";"Summa";"Valuuta";"Deebet/Kreedit";"Arhiveerimistunnus";"Tehingu tüüp";"Viitenumber";"Dokumendi number"
"EE382200221020145685";"10";"01.03.2026";"";"Algsaldo";"1534,15";"EUR";"K";"";"AS";"";""
"EE382200221020145685";"20";"02.03.2026";"Majutus OÜ";"Arve 7";"23,40";"EUR";"D";"2026030200001";"MK";"";""
"EE382200221020145685";"20";"15.03.2026";"Näidis AS";"Arve 2026-1";"2850,00";"EUR";"K";"2026031500001";"MK";"";""
"EE382200221020145685";"82";"31.03.2026";"";"Käive";"23,40";"EUR";"D";"";"K2";"";""
"EE382200221020145685";"86";"31.03.2026";"";"Lõppsaldo";"4360,75";"EUR";"K";"";"LS";"";""`,
    payments: ['2026-03-02 -23.4 Majutus OÜ: Arve 7', '2026-03-15 2850 Näidis AS: Arve 2026-1'],
    others: 3,
  },
  {
    bank: 'ES BBVA',
    file: `F.Valor;Fecha;Concepto;Movimiento;Importe;Divisa;Disponible;Divisa;Observaciones
20/03/2026;20/03/2026;Adeudo a su cargo;Hosting SL factura 7;-45,20;EUR;1.189,36;EUR;N 2026079
09/03/2026;09/03/2026;Transferencia recibida;Acme SL;2.000,00;EUR;1.234,56;EUR;`,
    payments: [
      '2026-03-20 -45.2 : Adeudo a su cargo Hosting SL factura 7',
      '2026-03-09 2000 : Transferencia recibida Acme SL',
    ],
  },
  {
    bank: 'ES CaixaBank',
    file: `Fecha;Fecha valor;Movimiento;Más datos;Importe;Saldo
5 de marzo de 2026;5 de marzo de 2026;HOSTING SL;factura 7;-45,20EUR;1.189,36EUR
4 de marzo de 2026;4 de marzo de 2026;TRANSF. A SU FAVOR;Acme SL;2.000,00EUR;1.234,56EUR`,
    payments: ['2026-03-05 -45.2 : HOSTING SL factura 7', '2026-03-04 2000 : TRANSF. A SU FAVOR Acme SL'],
  },
  {
    bank: 'ES two columns, only expenses',
    file: `Fecha;Descripción;Débito;Crédito;Saldo
20/03/2026;Hosting SL;45,20;;1.189,36
19/03/2026;Imprenta SL;10,00;;1.234,56`,
    payments: ['2026-03-20 -45.2 : Hosting SL', '2026-03-19 -10 : Imprenta SL'],
  },
  {
    bank: 'FI Nordea',
    file: `Kirjauspäivä;Määrä;Maksaja;Maksunsaaja;Nimi;Otsikko;Viitenumero;Valuutta
2026/03/20;-39,89;FI90 2133 2000 2033 33;;;Hosting Oy;;EUR
2026/03/09;200,00;;FI90 2133 2000 2033 33;Acme Oy;Acme Oy;00000000000000001025;EUR`,
    payments: ['2026-03-20 -39.89 : Hosting Oy', '2026-03-09 200 Acme Oy: Acme Oy'],
  },
  {
    bank: 'FI S-Pankki',
    file: `Kirjauspäivä;Maksupäivä;Summa;Tapahtumalaji;Maksaja;Saajan nimi;Saajan tilinumero;Saajan BIC-tunnus;Viitenumero;Viesti;Arkistointitunnus
20.03.2026;20.03.2026;-45,20;TILISIIRTO;ADA BEISPIEL;HOSTING OY;FI9021332000203333;SBANFIHH;-;'Lasku 7';20260320ABC
09.03.2026;09.03.2026;+200,00;TILISIIRTO;ACME OY;ADA BEISPIEL;FI9021332000203334;SBANFIHH;-;'Lasku 2026-1';20260309ABC`,
    payments: ['2026-03-20 -45.2 HOSTING OY: Lasku 7', '2026-03-09 200 ACME OY: Lasku 2026-1'],
  },
  {
    bank: "FR Caisse d'Épargne, Banque Populaire",
    file: `Date de comptabilisation;Libelle simplifie;Libelle operation;Reference;Informations complementaires;Type operation;Categorie;Sous categorie;Debit;Credit;Date operation;Date de valeur;Pointage operation
20/03/2026;HEBERGEUR;PRLV HEBERGEUR SAS;ABC123;FACTURE 7;Prelevement;Logiciels;Autres;-45,20;;20/03/2026;20/03/2026;0
09/03/2026;ACME SARL;VIR SEPA ACME SARL;DEF456;FACTURE 2026-1;Virement recu;Revenus;Autres;;+2000,00;09/03/2026;09/03/2026;0`,
    payments: ['2026-03-20 -45.2 HEBERGEUR: FACTURE 7', '2026-03-09 2000 ACME SARL: FACTURE 2026-1'],
  },
  {
    bank: 'FR BoursoBank',
    file: `dateOp;dateVal;label;category;categoryParent;supplierFound;amount;comment;accountNum;accountLabel;accountbalance
2026-03-20;2026-03-20;"PRLV SEPA Hébergeur SAS facture 7";"Logiciels";"Bureau";"hébergeur";-45,20;"";"00040123456";"BoursoBank";1189.36
2026-03-09;2026-03-09;"VIR ACME SARL FACTURE 2026-1";"Virements reçus";"Revenus";"acme";"2 000,00";"";"00040123456";"BoursoBank";1189.36`,
    payments: [
      '2026-03-20 -45.2 hébergeur: PRLV SEPA Hébergeur SAS facture 7',
      '2026-03-09 2000 acme: VIR ACME SARL FACTURE 2026-1',
    ],
  },
  {
    bank: 'FR Crédit Agricole',
    charset: 'windows-1252',
    file: `Téléchargement du 31/03/2026;

Compte de Dépôt carte n° 12345678901;
Solde au 31/03/2026 1787,98 €

Liste des opérations du compte entre le 01/03/2026 et le 31/03/2026;

Date;Libellé;Débit euros;Crédit euros;
20/03/2026;"PRELEVEMENT HEBERGEUR
FACTURE 7";45,20;;
19/03/2026;"PAIEMENT PAR CARTE CAFE";12,90;;`,
    payments: ['2026-03-20 -45.2 : PRELEVEMENT HEBERGEUR FACTURE 7', '2026-03-19 -12.9 : PAIEMENT PAR CARTE CAFE'],
  },
  {
    bank: 'FR Société Générale',
    charset: 'windows-1252',
    file: `="00012345678";01/03/2026;31/03/2026;
Date de l'opération;Libellé;Détail de l'écriture;Montant de l'opération;Devise
20/03/2026;PRELEVEMENT EUROPEEN;PRELEVEMENT EUROPEEN 3456789012 DE: HEBERGEUR SAS MOTIF: FACTURE 7;-45,20;EUR
09/03/2026;VIR INST RE 345678;VIR INST RE 3456789012 DE: ACME SARL MOTIF: FACTURE 2026-1;25,00;EUR`,
    payments: [
      '2026-03-20 -45.2 HEBERGEUR SAS: PRELEVEMENT EUROPEEN 3456789012 DE: HEBERGEUR SAS MOTIF: FACTURE 7',
      '2026-03-09 25 ACME SARL: VIR INST RE 3456789012 DE: ACME SARL MOTIF: FACTURE 2026-1',
    ],
  },
  {
    bank: 'FR LCL, no header but the balance below',
    charset: 'windows-1252',
    file: `20/03/2026;-45,20;Prélèvement;;PRLV SEPA HEBERGEUR SAS;;0;Divers
15/03/2026;-12,90;Carte;;CB CAFE 14/03/26;;0;Divers
09/03/2026;2000,00;Virement;;VIR ACME SARL;;0;Divers
31/03/2026;1189,36;;;00123 123456A;Compte de dépôts;0;`,
    payments: [
      '2026-03-20 -45.2 : PRLV SEPA HEBERGEUR SAS',
      '2026-03-15 -12.9 : CB CAFE 14/03/26',
      '2026-03-09 2000 : VIR ACME SARL',
    ],
  },
  {
    bank: 'FR Qonto',
    file: `Transaction ID;Status;Settlement date;Operation date;Counterparty name;Payment method;Amount (incl. VAT);Currency;Reference;IBAN
txn_001;completed;05-03-2026 10:00:00;05-03-2026 09:58:00;ACME GmbH;transfer;1250.00;EUR;RE 2026-1;FR1420041010050500013M02606
txn_002;declined;06-03-2026;06-03-2026;Hosting Inc;card;-75.50;EUR;;
txn_003;completed;13-03-2026;13-03-2026;Hosting Inc;card;-75.50;EUR;;`,
    payments: ['2026-03-05 1250 ACME GmbH: RE 2026-1', '2026-03-13 -75.5 Hosting Inc: '],
    others: 1,
  },
  {
    bank: 'GB NatWest',
    currency: 'GBP',
    file: `Date, Type, Description, Value, Balance, Account Name, Account Number

20/03/2026,D/D,"'HOSTING LTD , INV-7",-45.20,1189.36,"'BEISPIEL A","'600000-12345678"
09/03/2026,BAC,"'ACME LTD , INV-2026-1",2000.00,1234.56,"'BEISPIEL A","'600000-12345678"`,
    payments: ['2026-03-20 -45.2 : HOSTING LTD , INV-7', '2026-03-09 2000 : ACME LTD , INV-2026-1'],
  },
  {
    bank: 'GB Nationwide',
    currency: 'GBP',
    charset: 'windows-1252',
    file: `"Account Name:","FlexAccount ****12345"
"Account Balance:","£1189.36"
"Available Balance: ","£1189.36"

"Date","Transaction type","Description","Paid out","Paid in","Balance"
"20 Mar 2026","Direct debit","HOSTING LTD","£45.20","","£1189.36"
"09 Mar 2026","Bank credit","ACME LTD","","£2000.00","£1234.56"`,
    payments: ['2026-03-20 -45.2 : HOSTING LTD', '2026-03-09 2000 : ACME LTD'],
  },
  {
    bank: 'GB Starling',
    currency: 'GBP',
    file: `Date,Counter Party,Reference,Type,Amount (GBP),Balance (GBP),Spending Category,Notes
20/03/2026,Hosting Ltd,INV-7,DIRECT DEBIT,-45.20,1189.36,BILLS_AND_SERVICES,
09/03/2026,Acme Ltd,INV-2026-1,FASTER PAYMENT,2000.00,1234.56,INCOME,`,
    payments: ['2026-03-20 -45.2 Hosting Ltd: INV-7', '2026-03-09 2000 Acme Ltd: INV-2026-1'],
  },
  {
    bank: 'GB Monzo',
    currency: 'GBP',
    file: `Transaction ID,Date,Time,Type,Name,Emoji,Category,Amount,Currency,Local amount,Local currency,Notes and #tags,Address,Receipt,Description,Category split,Money Out,Money In
tx_1,20/03/2026,09:00:01,Card payment,Hosting Inc,,Bills,-45.20,GBP,-55.00,USD,,,,HOSTING INC NEW YORK,,-45.20,
tx_2,19/03/2026,12:00:00,Card payment,Total,,Transport,-45.00,GBP,-45.00,GBP,,,,TOTAL LONDON,,-45.00,
tx_3,09/03/2026,09:00:01,Faster payment,Acme Ltd,,Income,2000.00,GBP,2000.00,GBP,INV-2026-1,,,INV-2026-1,,,2000.00`,
    payments: [
      '2026-03-20 -45.2 Hosting Inc: HOSTING INC NEW YORK',
      '2026-03-19 -45 Total: TOTAL LONDON',
      '2026-03-09 2000 Acme Ltd: INV-2026-1',
    ],
  },
  {
    bank: 'GB Revolut Business',
    file: `Date started (UTC),Date completed (UTC),ID,Type,State,Description,Reference,Payer,Card number,Orig currency,Orig amount,Payment currency,Amount,Fee,Balance,Account,Beneficiary account number,Beneficiary sort code or routing number,Beneficiary IBAN,Beneficiary BIC
2026-03-20,2026-03-21,a1,CARD_PAYMENT,COMPLETED,Hosting Inc,,Ada Beispiel,4111********1111,USD,-50.00,EUR,-46.20,0.00,953.80,Main,,,,
2026-03-19,2026-03-19,a2,TRANSFER,COMPLETED,To Druckerei GmbH,RE 7,Ada Beispiel,,EUR,-100.00,EUR,-100.00,0.20,1000.00,Main,,,DE98765432109876543210,GENODEF2
2026-03-18,,a3,CARD_PAYMENT,REVERTED,Hosting Inc,,Ada Beispiel,4111********1111,USD,-1.00,EUR,-0.92,0.00,,Main,,,,
2026-03-09,2026-03-09,a4,TOPUP,COMPLETED,Payment from Acme GmbH,RE 2026-1,Acme GmbH,,EUR,2000.00,EUR,2000.00,0.00,1100.20,Main,,,,`,
    payments: [
      '2026-03-20 -46.2 Hosting Inc: Hosting Inc',
      '2026-03-19 -100 To Druckerei GmbH: To Druckerei GmbH RE 7',
      '2026-03-09 2000 Acme GmbH: Payment from Acme GmbH RE 2026-1',
    ],
    others: 1,
  },
  {
    bank: 'GB Revolut',
    file: `Type,Product,Started Date,Completed Date,Description,Amount,Fee,Currency,State,Balance
CARD_PAYMENT,Current,2026-03-20 10:00:00,2026-03-21 10:00:01,Hosting Inc,-45.20,0.00,EUR,COMPLETED,455.00
CARD_PAYMENT,Current,2026-03-19 19:02:55,,Cinema,-12.50,0.00,EUR,REVERTED,
TOPUP,Current,2026-03-09 10:00:00,2026-03-09 10:00:01,Payment from Acme GmbH,2000.00,0.00,EUR,COMPLETED,500.20`,
    payments: ['2026-03-20 -45.2 : Hosting Inc', '2026-03-09 2000 : Payment from Acme GmbH'],
    others: 1,
  },
  {
    bank: 'GB Wise',
    file: `"TransferWise ID",Date,Amount,Currency,Description,"Payment Reference","Running Balance","Exchange From","Exchange To","Exchange Rate","Payer Name","Payee Name","Payee Account Number",Merchant,"Card Last Four Digits","Card Holder Full Name",Attachment,Note,"Total fees"
CARD-98765,20-03-2026,-75.50,EUR,"Card transaction of 75.50 EUR issued by Hosting Inc",,2174.50,,,,,,,"Hosting Inc",1111,"Ada Beispiel",,,0.00
TRANSFER-123457,19-03-2026,-100.00,EUR,"Sent money to Druckerei GmbH",RE 7,2250.00,,,,,"Druckerei GmbH",DE98,,,,,,0.50
TRANSFER-123456,09-03-2026,1250.00,EUR,"Received money from ACME GmbH","RE 2026-1",2350.00,,,,"ACME GmbH",,,,,,,,0.00`,
    payments: [
      '2026-03-20 -75.5 Hosting Inc: Card transaction of 75.50 EUR issued by Hosting Inc',
      '2026-03-19 -100 Druckerei GmbH: Sent money to Druckerei GmbH RE 7',
      '2026-03-09 1250 ACME GmbH: Received money from ACME GmbH RE 2026-1',
    ],
  },
  {
    bank: 'GB Tide',
    currency: 'GBP',
    file: `Date,Transaction ID,Transaction description,Paid in,Paid out,Amount,Transaction type,Timestamp,Initiated By,Category name,From,To
2026-03-20,abc123,HOSTING LTD,,45.20,-45.20,Direct Debit,2026-03-20 10:00:00,,Software,,HOSTING LTD
2026-03-09,abc124,ACME LTD ref: INV-2026-1,2000.00,,2000.00,Domestic Transfer,2026-03-09 10:00:00,,Income,ACME LTD,`,
    payments: ['2026-03-20 -45.2 HOSTING LTD: HOSTING LTD', '2026-03-09 2000 ACME LTD: ACME LTD ref: INV-2026-1'],
  },
  {
    bank: 'GR Alpha Bank',
    charset: 'windows-1253',
    file: `Α/Α;Ημερομηνία;Αιτιολογία;Κατάστημα;Τοκισμός από;Αρ. συναλλαγής;Ποσό;Πρόσημο ποσού;
1;20/03/2026;="ΑΓΟΡΑ HOSTING";="0100";20/03/2026;="00001";38,40;Χ;
2;19/03/2026;="ΤΥΠΟΓΡΑΦΕΙΟ";="0100";19/03/2026;="00002";1.550,00;Χ;`,
    payments: ['2026-03-20 -38.4 : ΑΓΟΡΑ HOSTING', '2026-03-19 -1550 : ΤΥΠΟΓΡΑΦΕΙΟ'],
  },
  {
    bank: 'HR Erste',
    charset: 'windows-1250',
    file: `Datum izvršenja;Opis plaćanja;Iznos isplate;Iznos uplate;Stanje;Valuta
20.03.2026;Hosting d.o.o. račun 7;45,20;;1.189,36;EUR
19.03.2026;Tiskara d.o.o. račun 8;10,00;;1.234,56;EUR`,
    payments: ['2026-03-20 -45.2 : Hosting d.o.o. račun 7', '2026-03-19 -10 : Tiskara d.o.o. račun 8'],
  },
  {
    bank: 'HU Erste',
    currency: 'HUF',
    charset: 'windows-1250',
    file: `Tranzakció dátuma,Partner neve,Partner számlaszáma,Számla neve,Számlaszám,Tranzakció típusa,Tranzakció összege,Tranzakció devizaneme,Bevétel/Kiadás,Kártyaszám,Értéknap,Közlemény,Megbízás azonosító,Részletek,Egyenleg,Devizanem
2026.03.20.,Tárhely Kft.,11600006-00000000-1,Őri Ada,11600006-00000000-0,Átutalás,-3500,HUF,Kiadás,,2026.03.20.,7. számla,,,234556,HUF
2026.03.09.,Példa Kft.,11600006-00000000-2,Őri Ada,11600006-00000000-0,Átutalás,129000,HUF,Bevétel,,2026.03.09.,2026/1. számla,,,105556,HUF`,
    payments: ['2026-03-20 -3500 Tárhely Kft.: 7. számla', '2026-03-09 129000 Példa Kft.: 2026/1. számla'],
  },
  {
    bank: 'HU OTP, no header',
    currency: 'HUF',
    charset: 'windows-1250',
    file: `"117730161111101800000000";"T";"-3500";"HUF";"20260320";"20260320";"234556";"11600006-00000000-1";"TÁRHELY KFT.";"7. SZÁMLA";"";"";"ÁTUTALÁS";""
"117730161111101800000000";"J";"129000";"HUF";"20260309";"20260309";"238056";"11600006-00000000-2";"PÉLDA KFT.";"2026/1. SZÁMLA";"";"";"ÁTUTALÁS";""`,
    payments: ['2026-03-20 -3500 TÁRHELY KFT.: 7. SZÁMLA', '2026-03-09 129000 PÉLDA KFT.: 2026/1. SZÁMLA'],
  },
  {
    bank: 'IE AIB',
    file: `Posted Account, Posted Transactions Date, Description1, Description2, Description3, Debit Amount, Credit Amount,Balance,Posted Currency,Transaction Type,Local Currency Amount,Local Currency
"93521012345678","20/03/2026","D/D HOSTING LTD","IE26030","","45.20","","1189.36",EUR,"Direct Debit"," 45.20",EUR
"93521012345678","19/03/2026","VDP-PRINTER","","","10.00","","1234.56",EUR,"Debit"," 10.00",EUR`,
    payments: ['2026-03-20 -45.2 : D/D HOSTING LTD IE26030', '2026-03-19 -10 : VDP-PRINTER'],
  },
  {
    bank: 'IT Fineco',
    file: `Data_Operazione;Data_Valuta;Entrate;Uscite;Descrizione;Descrizione_Completa;Stato;Moneymap
20/03/2026;20/03/2026;;-45,2;SEPA Direct Debit;SEPA Direct Debit Hosting Srl fattura 7;Contabilizzato;Casa
09/03/2026;09/03/2026;2000;;Bonifico SEPA Italia;Ord: Acme Srl Inf: fattura 2026-1;Contabilizzato;Reddito`,
    payments: [
      '2026-03-20 -45.2 : SEPA Direct Debit Hosting Srl fattura 7',
      '2026-03-09 2000 : Ord: Acme Srl Inf: fattura 2026-1 Bonifico SEPA Italia',
    ],
  },
  {
    bank: 'IT Poste Italiane',
    file: `Data Contabile;Data Valuta;Addebiti (euro);Accrediti (euro);Descrizione operazioni
20/03/2026;20/03/2026;45,20;;ADDEBITO DIRETTO SEPA HOSTING SRL
09/03/2026;09/03/2026;;2.000,00;BONIFICO ACME SRL`,
    payments: ['2026-03-20 -45.2 : ADDEBITO DIRETTO SEPA HOSTING SRL', '2026-03-09 2000 : BONIFICO ACME SRL'],
  },
  {
    bank: 'JP MUFG',
    currency: 'JPY',
    file: `"日付","摘要","摘要内容","支払い金額","預かり金額","差引残高","メモ","未資金化区分","入払区分"
"2026/3/20","口座振替","ホスティング","6,499","","393,501","","",""
"2026/3/19","口座振替","プリンタ","1,000","","400,000","","",""`,
    payments: ['2026-03-20 -6499 : ホスティング 口座振替', '2026-03-19 -1000 : プリンタ 口座振替'],
  },
  {
    bank: 'LT Swedbank',
    charset: 'windows-1257',
    file: `"Sąskaitos Nr.","","Data","Gavėjas","Paaiškinimai","Suma","Valiuta","D/K","Įrašo Nr.","Kodas","Įmokos kodas","Dok. Nr.","Kliento kodas mokėtojo IS","Kliento kodas","Pradinis mokėtojas","Galutinis gavėjas"
"LT047300010000000000","10","2026-03-01","","Likutis pradžiai","100.00","EUR","K","","LP","","","","","","",
"LT047300010000000000","20","2026-03-20","UAB Talpinimas","Sąskaita 7","45.20","EUR","D","2026032000001","MK","","","","","","",
"LT047300010000000000","86","2026-03-31","","Likutis pabaigai","54.80","EUR","K","","LL","","","","","","",`,
    payments: ['2026-03-20 -45.2 UAB Talpinimas: Sąskaita 7'],
    others: 2,
  },
  {
    bank: 'NL ING',
    file: `"Datum";"Naam / Omschrijving";"Rekening";"Tegenrekening";"Code";"Af Bij";"Bedrag (EUR)";"Mutatiesoort";"Mededelingen";"Saldo na mutatie";"Tag"
"20260320";"Hosting B.V.";"NL20INGB0001234567";"NL44RABO0123456789";"IC";"Af";"18,99";"Incasso";"Naam: Hosting B.V. Omschrijving: Factuur 7";"3103,81";""
"20260319";"Drukkerij B.V.";"NL20INGB0001234567";"";"BA";"Af";"40,00";"Betaalautomaat";"Pasvolgnr: 001";"3122,80";""`,
    payments: [
      '2026-03-20 -18.99 Hosting B.V.: Naam: Hosting B.V. Omschrijving: Factuur 7',
      '2026-03-19 -40 Drukkerij B.V.: Pasvolgnr: 001',
    ],
  },
  {
    bank: 'NL Rabobank',
    file: `"IBAN/BBAN","Munt","BIC","Volgnr","Datum","Rentedatum","Bedrag","Saldo na trn","Tegenrekening IBAN/BBAN","Naam tegenpartij","Naam uiteindelijke partij","Naam initiërende partij","BIC tegenpartij","Code","Batch ID","Transactiereferentie","Machtigingskenmerk","Incassant ID","Betalingskenmerk","Omschrijving-1","Omschrijving-2","Omschrijving-3","Reden retour","Oorspr bedrag","Oorspr munt","Koers"
"NL77RABO0311467415","EUR","RABONL2U","000000000000009565","2026-03-20","2026-03-20","-45,20","+5257,28","NL62INGB0663707048","Hosting B.V.","","","INGBNL2A","ei","","","M1","","","Factuur 7","klant 17","","","-50,00","USD","1,1"
"NL77RABO0311467415","EUR","RABONL2U","000000000000009590","2026-03-21","2026-03-21","+50,00","+13084,53","NL62INGB0663707048","Acme B.V.","","","INGBNL2A","cb","","18753493.6094","","","","Factuur 2026-1"," ","","","","",""`,
    payments: ['2026-03-20 -45.2 Hosting B.V.: Factuur 7 klant 17', '2026-03-21 50 Acme B.V.: Factuur 2026-1'],
  },
  {
    bank: 'NL ABN AMRO, tabs and no header',
    file: `123456789	EUR	20260320	1640,25	390,25	20260320	-1250,00	/TRTP/SEPA OVERBOEKING/IBAN/NL62INGB0663707048/BIC/INGBNL2A/NAME/Verhuurder B.V./REMI/Huur maart/EREF/NOTPROVIDED
123456789	EUR	20260324	390,25	3005,55	20260324	2615,30	SEPA Overboeking                 IBAN: NL62INGB0663707048        BIC: INGBNL2A                    Naam: Acme B.V.                  Omschrijving: Factuur 2026-1`,
    payments: [
      '2026-03-20 -1250 Verhuurder B.V.: /TRTP/SEPA OVERBOEKING/IBAN/NL62INGB0663707048/BIC/INGBNL2A/NAME/Verhuurder B.V./REMI/Huur maart/EREF/NOTPROVIDED',
      '2026-03-24 2615.3 Acme B.V.: SEPA Overboeking IBAN: NL62INGB0663707048 BIC: INGBNL2A Naam: Acme B.V. Omschrijving: Factuur 2026-1',
    ],
  },
  {
    bank: 'NL Knab',
    file: `KNAB EXPORT;;;;;;;;;;;;;;;;
Rekeningnummer;Transactiedatum;Valutacode;CreditDebet;Bedrag;Tegenrekeningnummer;Tegenrekeninghouder;Valutadatum;Betaalwijze;Omschrijving;Type betaling;Machtigingsnummer;Incassant ID;Adres;Referentie;Boekdatum;
NL12KNAB0123456789;20-03-2026;EUR;D;45,20;NL62INGB0663707048;Hosting B.V.;20-03-2026;Incasso;Factuur 7;SEPA;;;;C0C20PGZZ;20-03-2026;
NL12KNAB0123456789;09-03-2026;EUR;C;2000,00;NL62INGB0663707049;Acme B.V.;09-03-2026;Overboeking;Factuur 2026-1;SEPA;;;;C0C20PGZY;09-03-2026;`,
    payments: ['2026-03-20 -45.2 Hosting B.V.: Factuur 7', '2026-03-09 2000 Acme B.V.: Factuur 2026-1'],
  },
  {
    bank: 'NL ASN and SNS, no header',
    file: `20-03-2026,NL20ASNB0001234567,NL44RABO0123456789,Hosting B.V.,,,,EUR,1234.56,EUR,-45.20,20-03-2026,20-03-2026,8801,INC,12345678,,'Factuur 7',3
09-03-2026,NL20ASNB0001234567,NL44RABO0123456780,Acme B.V.,,,,EUR,-765.44,EUR,2000.00,09-03-2026,09-03-2026,8802,OVB,12345679,,'Factuur 2026-1',3`,
    payments: ['2026-03-20 -45.2 Hosting B.V.: Factuur 7', '2026-03-09 2000 Acme B.V.: Factuur 2026-1'],
  },
  {
    bank: 'NL Mollie, only income',
    file: `ID,Date,Payment method,Currency,Amount,Status,Description,Consumer name,Consumer bank account,Consumer BIC,Settlement currency,Settlement amount,Settlement reference,Amount refunded
tr_1,2026-03-09 10:22:11,ideal,EUR,1250.00,paid,RE 2026-1,ACME GmbH,NL91ABNA0417164300,ABNANL2A,EUR,1250.00,1234567.2411.01,0.00
tr_2,2026-03-08 10:22:11,ideal,EUR,10.00,failed,RE 2026-0,ACME GmbH,NL91ABNA0417164300,ABNANL2A,EUR,,,0.00`,
    payments: ['2026-03-09 1250 ACME GmbH: RE 2026-1'],
    others: 1,
    isDoubtful: true,
  },
  {
    bank: 'NO DNB',
    currency: 'NOK',
    file: `Dato;Forklaring;Rentedato;Ut fra konto;Inn på konto
20.03.2026;Hosting AS;20.03.2026;1 179,00;
19.03.2026;Trykkeri AS;19.03.2026;412,50;`,
    payments: ['2026-03-20 -1179 : Hosting AS', '2026-03-19 -412.5 : Trykkeri AS'],
  },
  {
    bank: 'NO SpareBank 1',
    currency: 'NOK',
    file: `Dato;Beskrivelse;Rentedato;Inn;Ut;Til konto;Fra konto;
20.03.2026;Hosting AS;20.03.2026;;-179,00;;12345678901;
09.03.2026;Fra: Acme AS Betalt: 09.03.26;09.03.2026;2000,00;;12345678901;;`,
    payments: ['2026-03-20 -179 : Hosting AS', '2026-03-09 2000 : Fra: Acme AS Betalt: 09.03.26'],
  },
  {
    bank: 'PL mBank',
    currency: 'PLN',
    charset: 'windows-1250',
    file: `mBank S.A. Bankowość Detaliczna;
#Klient;
JAN ŻÓŁW;

#Za okres:;
01.03.2026;31.03.2026;

#Data operacji;#Data księgowania;#Opis operacji;#Tytuł;#Nadawca/Odbiorca;#Numer konta;#Kwota;#Saldo po operacji;
2026-03-20;2026-03-21;ZAKUP PRZY UŻYCIU KARTY;"ŻABKA Z1234 ŁÓDŹ";"";'';-12,34;1 000,00;
2026-03-09;2026-03-09;PRZELEW PRZYCHODZĄCY;"FV 2026/1";"ŁĄKA SP. Z O.O.";'12105000000000000000000001';1 230,00;1 012,34;
;;;;;;#Saldo końcowe;1 000,00;`,
    payments: ['2026-03-20 -12.34 : ŻABKA Z1234 ŁÓDŹ', '2026-03-09 1230 ŁĄKA SP. Z O.O.: FV 2026/1'],
    others: 1,
  },
  {
    bank: 'PL PKO BP',
    currency: 'PLN',
    charset: 'windows-1250',
    file: `"Data operacji","Data waluty","Typ transakcji","Kwota","Waluta","Saldo po transakcji","Opis transakcji","","","",""
"2026-03-20","2026-03-20","Płatność kartą","-45.20","PLN","+1189.36","Tytuł: 000498849","Lokalizacja: Kraj: POLSKA Miasto: ŁÓDŹ Adres: HOSTING SP Z O O","","",""
"2026-03-09","2026-03-09","Przelew na konto","+2000.00","PLN","+1234.56","Rachunek nadawcy: 12 1240","Nazwa nadawcy: ŁĄKA SP. Z O.O.","Tytuł: FV 2026/1","",""`,
    payments: [
      '2026-03-20 -45.2 : Tytuł: 000498849 Lokalizacja: Kraj: POLSKA Miasto: ŁÓDŹ Adres: HOSTING SP Z O O',
      '2026-03-09 2000 ŁĄKA SP. Z O.O.: Rachunek nadawcy: 12 1240 Nazwa nadawcy: ŁĄKA SP. Z O.O. Tytuł: FV 2026/1',
    ],
  },
  {
    bank: 'PL Alior, amounts in two currencies',
    currency: 'PLN',
    file: `Kryteria transakcji;
Data transakcji;Data księgowania;Nazwa nadawcy;Nazwa odbiorcy;Szczegóły transakcji;Kwota operacji;Waluta operacji;Kwota w walucie rachunku;Waluta rachunku;Numer rachunku nadawcy;Numer rachunku odbiorcy
20-03-2026;21-03-2026;JAN ŻÓŁW;HOSTING INC;FV 7;-10,00;EUR;-43,10;PLN;'12105000000000000000000001;
09-03-2026;09-03-2026;ŁĄKA SP. Z O.O.;JAN ŻÓŁW;FV 2026/1;1230,00;PLN;1230,00;PLN;'12105000000000000000000002;'12105000000000000000000001`,
    payments: ['2026-03-20 -43.1 HOSTING INC: FV 7', '2026-03-09 1230 ŁĄKA SP. Z O.O.: FV 2026/1'],
  },
  {
    bank: 'PL ING',
    currency: 'PLN',
    charset: 'windows-1250',
    file: `"Lista transakcji";;;"ING Bank Śląski S.A."
"Dokument nr 0001";
"Wybrane rachunki:"
"KONTO Direct (PLN)";;"12 1050 1025 1000 0000 0000 0001"
"Zastosowane kryteria wyboru"
"Zakres dat:";"2026-03-01 - 2026-03-31";

"Data transakcji";"Data księgowania";"Dane kontrahenta";"Tytuł";"Nr rachunku";"Nazwa banku";"Szczegóły";"Nr transakcji";"Kwota transakcji (waluta rachunku)";"Waluta";"Kwota blokady/zwolnienie blokady";"Waluta";"Kwota płatności w walucie";"Waluta";"Konto";"Saldo po transakcji";"Waluta";;;;
2026-03-20;2026-03-20;" HOSTING SP Z O O ŁÓDŹ";" Płatność kartą 19.03.2026 ";'';;"TR.KART ";'202607912345';-45,20;PLN;;;;;"KONTO Direct";1189,36;PLN;;;;
2026-03-09;2026-03-09;" ŁĄKA SP. Z O.O.";"FV 2026/1";'12 1050 0000';"ING Bank Śląski";"PRZELEW ";'202606812345';2000,00;PLN;;;;;"KONTO Direct";1234,56;PLN;;;;`,
    payments: [
      '2026-03-20 -45.2 HOSTING SP Z O O ŁÓDŹ: Płatność kartą 19.03.2026',
      '2026-03-09 2000 ŁĄKA SP. Z O.O.: FV 2026/1',
    ],
  },
  {
    bank: 'PL Millennium',
    currency: 'PLN',
    file: `"Numer rachunku/karty","Data transakcji","Data rozliczenia","Rodzaj transakcji","Na konto/Z konta","Odbiorca/Zleceniodawca","Opis","Obciążenia","Uznania","Saldo","Waluta"
"PL12 1160","2026-03-20","2026-03-20","PŁATNOŚĆ KARTĄ","","","HOSTING SP Z O O","-45.20","","1189.36","PLN"
"PL12 1160","2026-03-19","2026-03-19","PRZELEW","PL34","DRUKARNIA SP Z O O","FV 8","-10.00","","1234.56","PLN"`,
    payments: ['2026-03-20 -45.2 : HOSTING SP Z O O', '2026-03-19 -10 DRUKARNIA SP Z O O: FV 8'],
  },
  {
    bank: 'PT Caixa Geral de Depósitos',
    charset: 'windows-1252',
    file: `Consultar saldos e movimentos à ordem - 31-03-2026

Conta ;0012345678900 - EUR - Conta Extracto
Saldo contabilístico ;7.466,14 EUR

Data mov. ;Data valor ;Descrição ;Débito ;Crédito ;Saldo contabilístico ;Saldo disponível ;Categoria ;
30-03-2026;30-03-2026;COMPRA ALOJAMENTO LDA ;54,20;;2716,85;2716,85;Diversos ;
23-03-2026;23-03-2026;TRF ACME LDA ;;600,00;2771,05;2771,05;Diversos ;`,
    payments: ['2026-03-30 -54.2 : COMPRA ALOJAMENTO LDA', '2026-03-23 600 : TRF ACME LDA'],
  },
  {
    bank: 'PT Millennium bcp',
    charset: 'utf-16le',
    file: `Conta;PT50 0033 0000 0000 0000 0000 0
Data de início;01-03-2026
Data de fim;31-03-2026

Data lançamento;Data valor;Descrição;Montante;Tipo;Saldo
20-03-2026;20-03-2026;DD ALOJAMENTO LDA;-45,20;Débito;1.189,36
09-03-2026;09-03-2026;TRF DE ACME LDA;2.000,00;Crédito;1.234,56`,
    payments: ['2026-03-20 -45.2 : DD ALOJAMENTO LDA', '2026-03-09 2000 : TRF DE ACME LDA'],
  },
  {
    bank: 'RO Banca Transilvania',
    currency: 'RON',
    file: `Data tranzactie,Data valuta,Descriere,Referinta tranzactiei,Debit,Credit,Sold contabil
2026-03-20,2026-03-20,"Plata la POS; HOSTING SRL",123ABC,-45.20,,"1,189.36"
2026-03-19,2026-03-19,"Plata OP intra; TIPOGRAFIE SRL",124ABC,-10.00,,"1,234.56"`,
    payments: ['2026-03-20 -45.2 : Plata la POS; HOSTING SRL', '2026-03-19 -10 : Plata OP intra; TIPOGRAFIE SRL'],
  },
  {
    bank: 'SE Swedbank',
    currency: 'SEK',
    charset: 'windows-1252',
    file: `* Transaktioner Period 2026-03-01 - 2026-03-31 Skapad 2026-03-31 10:00 CET
Radnummer,Clearingnummer,Kontonummer,Produkt,Valuta,Bokföringsdag,Transaktionsdag,Valutadag,Referens,Beskrivning,Belopp,Bokfört saldo
1,81234,1234567890,"Privatkonto",SEK,2026-03-20,2026-03-19,2026-03-20,"HOSTING AB","Kortköp",-45.20,1189.36
2,81234,1234567890,"Privatkonto",SEK,2026-03-09,2026-03-09,2026-03-09,"ACME AB","Överföring",2000.00,1234.56`,
    payments: ['2026-03-20 -45.2 : Kortköp HOSTING AB', '2026-03-09 2000 : Överföring ACME AB'],
  },
  {
    bank: 'SE SEB, three decimals',
    currency: 'SEK',
    file: `Bokföringsdatum;Valutadatum;Verifikationsnummer;Text;Belopp;Saldo
2026-03-20;2026-03-20;5490990004;HOSTING AB /26-03-19;-45,200;1189,360
2026-03-09;2026-03-09;5490990005;ACME AB;2000,000;1234,560`,
    payments: ['2026-03-20 -45.2 : HOSTING AB /26-03-19', '2026-03-09 2000 : ACME AB'],
  },
  {
    bank: 'SG DBS',
    currency: 'SGD',
    file: `Account Details For:,DBS Savings Plus Account 123
Statement as at:,31 Mar 2026
Available Balance:,13490.75
Ledger Balance:,13532.14

Transaction Date,Reference,Debit Amount,Credit Amount,Transaction Ref1,Transaction Ref2,Transaction Ref3

20 Mar 2026,MST, 34.65, ,HOSTING PTE SI NG 18MAR,4628-4500-,,
19 Mar 2026,ICT, 10.00, ,PRINTER PTE,INV 8,,`,
    payments: ['2026-03-20 -34.65 : MST HOSTING PTE SI NG 18MAR 4628-4500-', '2026-03-19 -10 : ICT PRINTER PTE INV 8'],
  },
  {
    bank: 'SG OCBC, texts on the next line',
    currency: 'SGD',
    file: `Account details for:,360 Account 601-234567-001
Ledger Balance,"3,307.90"

Transaction History
Transaction date,Value date,Description,Withdrawals (SGD),Deposits (SGD)
28/03/2026,28/03/2026,DEBIT PURCHASE,23.40,
,,26/03/26 HOSTING PTE SINGAPORE SG
15/03/2026,15/03/2026,FUND TRANSFER,,"2,150.00"
,,ACME PTE LTD INV-2026-1`,
    payments: ['2026-03-28 -23.4 : DEBIT PURCHASE', '2026-03-15 2150 : FUND TRANSFER'],
  },
  {
    bank: 'SK Tatra banka',
    file: `Dátum zaúčtovania,Dátum transakcie,Suma,Mena,Kredit/Debet,Číslo protiúčtu,Kód banky,Názov protiúčtu,Variabilný symbol,Popis,Informácia pre príjemcu
20.03.2026,20.03.2026,45.20,EUR,Debet,2001234567,1100,Hosting s.r.o.,7,Platba,Faktúra 7
19.03.2026,19.03.2026,10.00,EUR,Debet,2001234568,1100,Tlačiareň s.r.o.,8,Platba,Faktúra 8`,
    payments: ['2026-03-20 -45.2 Hosting s.r.o.: Faktúra 7', '2026-03-19 -10 Tlačiareň s.r.o.: Faktúra 8'],
  },
  {
    bank: 'TR Garanti',
    currency: 'TRY',
    charset: 'windows-1254',
    file: `Tarih;Açıklama;Etiket;Tutar;Bakiye;Dekont No
20.03.2026;BARINDIRMA A.Ş. FATURA 7;Diğer;-452,00;11.893,60;1
09.03.2026;ÖRNEK LTD. ŞTİ. GELEN FAST;Para Transferi;35.000,00;12.345,60;2`,
    payments: ['2026-03-20 -452 : BARINDIRMA A.Ş. FATURA 7', '2026-03-09 35000 : ÖRNEK LTD. ŞTİ. GELEN FAST'],
  },
  {
    bank: 'US Bank of America',
    currency: 'USD',
    file: `Description,,Summary Amt.
Beginning balance as of 03/01/2026,,"1,000.00"
Total credits,,"2,000.00"
Total debits,,"-1,045.20"
Ending balance as of 03/31/2026,,"1,954.80"

Date,Description,Amount,Running Bal.
03/01/2026,Beginning balance as of 03/01/2026,,"1,000.00"
03/09/2026,"ACME INC DES:PAYROLL","2,000.00","3,000.00"
03/20/2026,"HOSTING INC DES:INV-7","-1,045.20","1,954.80"`,
    payments: ['2026-03-09 2000 : ACME INC DES:PAYROLL', '2026-03-20 -1045.2 : HOSTING INC DES:INV-7'],
    others: 1,
  },
  {
    bank: 'US Wells Fargo, no header',
    currency: 'USD',
    file: `"03/29/2026","-15.49","*","","HOSTING INC RECURRING PAYMENT"
"03/25/2026","2860.00","*","","ACME PAYROLL"
"03/09/2026","-120.00","*","1042","CHECK # 1042"`,
    payments: [
      '2026-03-29 -15.49 : HOSTING INC RECURRING PAYMENT',
      '2026-03-25 2860 : ACME PAYROLL',
      '2026-03-09 -120 : CHECK # 1042',
    ],
  },
  {
    bank: 'US Citi, credits with a minus',
    currency: 'USD',
    file: `Status,Date,Description,Debit,Credit
Cleared,03/27/2026,"HOSTING INC",68.12,
Cleared,03/20/2026,"ONLINE PAYMENT, THANK YOU",,-1500.00`,
    payments: ['2026-03-27 -68.12 : HOSTING INC', '2026-03-20 1500 : ONLINE PAYMENT, THANK YOU'],
  },
  {
    bank: 'a payment without a day on top',
    file: `"Buchungstag";"Empfänger";"Verwendungszweck";"Betrag"
"";"Café Nord";"vorgemerkt";"-3,00"
"05.03.2026";"Hosting GmbH";"RE 7";"-5,00"`,
    payments: ['2026-03-05 -5 Hosting GmbH: RE 7'],
    others: 1,
  },
  {
    bank: 'two payments below the days of the period',
    file: `Kontoinhaber:;Ada Beispiel
IBAN:;DE89370400440532013000
Von:;01.03.2026
Bis:;31.03.2026
Datum;Text;Betrag
05.03.2026;Hosting GmbH;-5,00
06.03.2026;Druckerei;-6,00`,
    payments: ['2026-03-05 -5 : Hosting GmbH', '2026-03-06 -6 : Druckerei'],
  },
  {
    bank: 'CH Credit Suisse',
    currency: 'CHF',
    file: `Konto: Privatkonto,,,,,
Buchungsdatum,Text,Belastung,Gutschrift,Valutadatum,Saldo
20.03.2026,"Hosting AG, Zürich",64.40,,20.03.2026,1189.36
19.03.2026,"Druckerei AG, Bern",10.00,,19.03.2026,1253.76
Total,,74.40,,,`,
    payments: ['2026-03-20 -64.4 : Hosting AG, Zürich', '2026-03-19 -10 : Druckerei AG, Bern'],
    others: 1,
  },
  {
    bank: 'GB Virgin Money, card',
    currency: 'GBP',
    file: `Transaction Date,Posting Date,Billing Amount,Merchant,Merchant City,Merchant State,Merchant Postcode,Reference Number,Debit or Credit,SICMCC Code,Status,Transaction Currency,Transaction Amount,Additional Card Holder,Card Used
2026-03-20,2026-03-21,45.20,HOSTING INC,DUBLIN,,,"74123",DBIT,5734,BILLED,EUR,52.00,,1234
2026-03-15,2026-03-15,-500.00,PAYMENT,,,,"74124",CRDT,0,BILLED,GBP,500.00,,1234`,
    payments: ['2026-03-20 -45.2 HOSTING INC: BILLED', '2026-03-15 500 PAYMENT: BILLED'],
  },
  {
    bank: 'PL Santander, no header but a line about the account',
    currency: 'PLN',
    file: `20-03-2026,31-03-2026,'12 1090 1014,Konto Jakie Chcę,PLN,"1870,20","5932,47",3,
20-03-2026,19-03-2026,"ZAKUP PRZY UŻYCIU KARTY HOSTING","",,"-58,20","1811,99",3,
09-03-2026,09-03-2026,"PRZELEW PRZYCHODZĄCY FV 2026/1","ŁĄKA SP. Z O.O.",'12105,"5450,00","1870,19",1,`,
    payments: [
      '2026-03-20 -58.2 : ZAKUP PRZY UŻYCIU KARTY HOSTING',
      '2026-03-09 5450 : PRZELEW PRZYCHODZĄCY FV 2026/1',
    ],
  },
  {
    bank: 'RU T-Bank, amounts in two currencies',
    currency: 'RUB',
    charset: 'windows-1251',
    file: `"Дата операции";"Дата платежа";"Номер карты";"Статус";"Сумма операции";"Валюта операции";"Сумма платежа";"Валюта платежа";"Кэшбэк";"Категория";"MCC";"Описание"
"20.03.2026 10:15:00";"20.03.2026";"*1234";"OK";"-10,00";"USD";"-900,00";"RUB";"";"Сервис";"5734";"Хостинг"
"19.03.2026 10:15:00";"19.03.2026";"*1234";"FAILED";"-5,00";"RUB";"-5,00";"RUB";"";"Кафе";"5812";"Кафе Север"`,
    payments: ['2026-03-20 -900 : Хостинг'],
    others: 1,
  },
  {
    bank: 'DE Targobank, no header, minus in one of two columns',
    file: `03.11.2025;Lastschrift   HOSTING GMBH   DE35000000000000000000   RE 7;-24,00;;;;'DE67000000000000000000'
10.11.2025;Gutschrift   ACME GMBH   RE 2026-1;;83,16;;;'DE67000000000000000000'`,
    payments: [
      '2025-11-03 -24 : Lastschrift HOSTING GMBH DE35000000000000000000 RE 7',
      '2025-11-10 83.16 : Gutschrift ACME GMBH RE 2026-1',
    ],
  },
  {
    bank: 'GB Barclaycard, no header, two columns of which either may be paid',
    currency: 'GBP',
    file: `10 Feb 26," HOSTING LTD, LONDON ",Visa,MR A BEISPIEL,Software,,20.59
11 Feb 26," Payment, Thank You ",Visa,MR A BEISPIEL,Payments,-100.00,`,
    payments: ['2026-02-10 20.59 : HOSTING LTD, LONDON', '2026-02-11 -100 : Payment, Thank You'],
    isDoubtful: true,
  },
  {
    bank: 'AU Up, several amounts without a balance',
    currency: 'AUD',
    file: `Time,BSB / Account Number,Transaction Type,Payee,Description,Category,Tags,Subtotal (AUD),Currency,Subtotal (Transaction Currency),Fee (AUD),Round Up (AUD),Total (AUD),Payment Method,Settled Date
2026-03-20T10:15:00+11:00,633-123 / 123456789,Purchase,Hosting Inc,HOSTING,Software,,-66.00,USD,-45.20,0.00,0.00,-66.00,Card,2026-03-21T10:15:00+11:00
2026-03-09T10:15:00+11:00,633-123 / 123456789,Transfer,Acme Pty,INV 1,,,2000.00,AUD,2000.00,0.00,0.00,2000.00,,2026-03-09T10:15:00+11:00`,
    payments: ['2026-03-20 -66 Hosting Inc: HOSTING', '2026-03-09 2000 Acme Pty: INV 1'],
  },
  {
    bank: 'DE Consorsbank, a Spanish name among German ones',
    charset: 'windows-1252',
    file: `Buchung;Valuta;Sender / Empfänger;IBAN;BIC;Buchungstyp;Verwendungszweck;Kategorie;Stichwörter;Umsatz geteilt;Betrag in EUR
20.03.2026;20.03.2026;José López;DE98765432109876543210;GENO;Lastschrift;RE 7;Software;;;-45,20
09.03.2026;09.03.2026;Müller GmbH;DE11111111111111111111;GENO;Überweisung;RE 2026-1;;;;2.000,00`,
    payments: ['2026-03-20 -45.2 José López: RE 7', '2026-03-09 2000 Müller GmbH: RE 2026-1'],
  },
  {
    bank: 'ES Santander, few letters that tell the language',
    charset: 'windows-1252',
    file: `MOVIMIENTOS DE CUENTA;;;;
Saldo:;1.189,36 EUR;;;
;;;;
FECHA OPERACIÓN;FECHA VALOR;CONCEPTO;IMPORTE EUR;SALDO
20/03/2026;20/03/2026;Recibo Hosting Sl Nº Recibo 0049;-45,20;1.189,36
09/03/2026;09/03/2026;Transferencia De Acme Sl;2.000,00;1.234,56`,
    payments: ['2026-03-20 -45.2 : Recibo Hosting Sl Nº Recibo 0049', '2026-03-09 2000 : Transferencia De Acme Sl'],
  },
  {
    bank: 'GB Wise, history: OUT, IN and something between',
    file: `ID,Status,Direction,"Created on","Finished on","Source fee amount","Source fee currency","Source name","Source amount (after fees)","Source currency","Target name","Target amount (after fees)","Target currency","Exchange rate",Reference
CARD-1,COMPLETED,OUT,"2026-03-20 10:11:12","2026-03-20 10:11:12",0.30,EUR,Ada,45.20,EUR,"Hosting Inc",50.00,USD,1.1062,
TRANSFER-2,COMPLETED,IN,"2026-03-09 10:11:12","2026-03-09 10:11:12",0,EUR,"ACME GmbH",2000.00,EUR,Ada,2000.00,EUR,1,"RE 2026-1"
BALANCE-3,COMPLETED,NEUTRAL,"2026-03-08 10:11:12","2026-03-08 10:11:12",0.1,EUR,Ada,100.00,EUR,Ada,108.00,USD,1.08,`,
    payments: ['2026-03-20 -45.2 Hosting Inc: ', '2026-03-09 2000 ACME GmbH: RE 2026-1'],
    unreadable: ['amount 100.00'],
  },
  {
    bank: 'ZA Standard Bank, no header but a closing balance',
    currency: 'ZAR',
    file: `HIST,20260320,##,-45.20,MAGTAPE DEBIT,HOSTING PTY 12345,4512,0
HIST,20260309,,2000.00,MAGTAPE CREDIT,ACME PTY,4512,0
HIST,20260331,,-65.00,MONTHLY MANAGEMENT FEE,,4512,0
ALL,20260331,,1124.36,CLOSE BALANCE,,,`,
    payments: [
      '2026-03-20 -45.2 : MAGTAPE DEBIT',
      '2026-03-09 2000 : MAGTAPE CREDIT',
      '2026-03-31 -65 : MONTHLY MANAGEMENT FEE',
    ],
    others: 1,
  },
  {
    bank: 'a sum of each column below the payments',
    file: `Datum;Text;Soll;Haben
20.03.2026;Hosting GmbH;45,20;
21.03.2026;ACME GmbH;;2.000,00
31.03.2026;März;45,20;2.000,00`,
    payments: ['2026-03-20 -45.2 : Hosting GmbH', '2026-03-21 2000 : ACME GmbH'],
    unreadable: ['amount 45,20'],
  },
  {
    bank: 'amounts divided by the comma between the columns',
    file: `Date,Description,Amount
2026-03-20,Hosting,-45,20
2026-03-09,Acme,2000,00`,
    payments: [],
    unreadable: ['amount -45', 'amount 2000'],
  },
  {
    bank: 'card without a minus',
    file: `Date,Description,Credit Card Amount
2026-03-20,HOSTING INC,45.20
2026-03-18,CAFE NORD,10.00`,
    payments: ['2026-03-20 45.2 : HOSTING INC', '2026-03-18 10 : CAFE NORD'],
    isDoubtful: true,
  },
  {
    bank: 'card with "CR" only after what was paid back',
    currency: 'GBP',
    file: `Date,Description,Amount
20 Mar 2026,HOSTING LTD,45.20
19 Mar 2026,CAFE,5.20
9 Mar 2026,PAYMENT RECEIVED,500.00CR`,
    payments: ['2026-03-20 -45.2 : HOSTING LTD', '2026-03-19 -5.2 : CAFE', '2026-03-09 500 : PAYMENT RECEIVED'],
  },
  {
    bank: 'IN HDFC, card with "Cr" in a column that is mostly empty',
    currency: 'INR',
    file: `DATE,Description,AMT,Debit / Credit
20/03/2026,HOSTING,"1,045.20",
19/03/2026,CAFE,5.20,
09/03/2026,PAYMENT RECEIVED,500.00,Cr`,
    payments: ['2026-03-20 -1045.2 : HOSTING', '2026-03-19 -5.2 : CAFE', '2026-03-09 500 : PAYMENT RECEIVED'],
  },
];
